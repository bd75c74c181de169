import { hasExplore } from '../user/rules';
import type { User } from '../user/user';
import { go, type Navigation } from './go';
import type { HomeTabs } from './routes';

/** The tab that stands first, and the only one of the three that the patient has. */
export function firstHomeTab(user: User): 'Explore' | 'PausedTreatment' | 'Activities' {
  if (hasExplore(user)) return 'Explore';
  return user.treatment_pause?.currently_active ? 'PausedTreatment' : 'Activities';
}

/** Opens the patient's first tab; only Today knows what to do with parameters. */
export function goToFirstTab(navigation: Navigation, user: User, params?: HomeTabs['Activities']) {
  const tab = firstHomeTab(user);
  if (tab === 'Activities') go(navigation, tab, params);
  else go(navigation, tab);
}
