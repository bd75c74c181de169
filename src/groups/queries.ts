export interface Groups {
  /** Of the patient's own group. */
  state?: 'ongoing' | 'pending' | 'dissolved';
  hasGroupsFeature: boolean;
  badgeValue: number;
  /** The card on Today that invites to a group. */
  showGroupsActivity: boolean;
  groupsScreenListeners: { focus?: () => void; blur?: () => void };
}

const none: Groups = { hasGroupsFeature: false, badgeValue: 0, showGroupsActivity: false, groupsScreenListeners: {} };

/** The patient's group. Until groups are there, nobody has one. */
export const useGroups = (): Groups => none;
