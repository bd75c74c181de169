import type { ComponentType } from 'react';

// The cards that groups, invitations and drop-in calls put on Today. Their features are still to come: until then none asks for its card.

export const GroupsActivityCard: ComponentType = () => null;

export const InviteAFriendActivityCard: ComponentType<{ onPress: () => void }> = () => null;

interface DropInCallCardProps {
  initialState?: string;
  onGoToMessages: () => void;
  onComplete: () => void;
}
export const DropInCallCard: ComponentType<DropInCallCardProps> = () => null;
