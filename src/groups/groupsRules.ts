import { semverToNumber } from '@/core/config/appVersion';
import type { Market } from '@/core/config/markets';
import { trace } from '@/core/telemetry/trace';
import { hasExplore, isInCustomTreatment } from '@/core/user/rules';
import type { User } from '@/core/user/user';

import type { Group } from './group';

export type GroupsState = 'explore' | 'loading' | 'notjoined' | 'pending' | 'ongoing' | 'ended';

/** What is known of the patient's group: undefined before it has been read, null when there is none. */
type HeldState = Group['state'] | null | undefined;

/** Whether groups are open to a market from this version of the app on. */
export function isReleased(lowestVersions: unknown, market: Market, version: string): boolean {
  const lowest = lowestVersions && typeof lowestVersions === 'object' && (lowestVersions as Record<string, unknown>)[market];
  if (!lowest) return false;
  try {
    return semverToNumber(version) >= semverToNumber(lowest);
  } catch {
    trace('groups', 'Failed to parse versions', 'info', { version, minVersion: lowest });
    return false;
  }
}

interface Known {
  released: boolean;
  isIntroduction: boolean;
  held: HeldState;
  isThanking: boolean;
}

/** Where the patient stands with groups, and how much of them they see. */
export function groupsOf(user: User, { released, isIntroduction, held, isThanking }: Known) {
  const { eligibility, membership, card_dismissed } = user.groups;
  const isBlocked = isInCustomTreatment(user) && isIntroduction;
  const hasGroupsFeature = !isBlocked && (released || Boolean(held));
  const isKnown = held !== undefined || !membership;

  function state(): GroupsState {
    if (hasExplore(user)) return 'explore';
    if (!isKnown) return 'loading';
    if (!membership) return isThanking ? 'ended' : 'notjoined';
    return held === 'dissolved' ? 'ended' : (held ?? 'notjoined');
  }

  return {
    state: state(),
    hasGroupsFeature,
    /** Whether the patient may join a group, or is in one. */
    canJoinGroups: !isBlocked && released && (eligibility.eligible || eligibility.reason === 'member_of_a_group'),
    /** The card on Today that invites to a group. */
    showGroupsActivity: hasGroupsFeature && isKnown && !held && !card_dismissed,
  };
}
