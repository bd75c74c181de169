import type { Samples } from '../../test/samples';
import type { profileRoutes, profileTabs } from './routes';

export const profileSamples: Samples<keyof typeof profileRoutes | keyof typeof profileTabs> = {
  Explore: { patient: 'explore' },
  Store: {},
  Profile: {},
  Settings: {},
  UpdateGoal: { patient: 'selfcare' },
  AppUpdatesScreen: {},
  InviteAFriend: {},
};
