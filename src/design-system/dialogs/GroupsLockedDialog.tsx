import { ActivityFeedbackModal } from './ActivityFeedbackModal';

/** Only the service opens the groups: nothing that the patient could do is promised to. */
export const GroupsLockedDialog = () => <ActivityFeedbackModal type="locked" translateMessage="TRANSLATION.GROUP_IS_LOCKED.BODY" />;
