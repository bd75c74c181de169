import type { ComponentType } from 'react';

// The cards that groups and invitations put on Today. Their features are still to come: until then none asks for its card.

export const GroupsActivityCard: ComponentType = () => null;

export const InviteAFriendActivityCard: ComponentType<{ onPress: () => void }> = () => null;
