import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';
import type { GroupMemberWithProgress } from '../group';

/** A member, with a ring that closes as the day's exercises get done. The ring is still to be drawn. */
export const GroupMemberProgress = ({ member }: { member: GroupMemberWithProgress }) => <GroupMemberAvatar member={member} />;
