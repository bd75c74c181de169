import { ActivityFeedbackModal } from '@/design-system/dialogs/ActivityFeedbackModal';

/** Tells what opens the groups. */
export const GroupsLockedDialog = () => <ActivityFeedbackModal type="locked" translateMessage="TRANSLATION.GROUP_IS_LOCKED.BODY" />;
