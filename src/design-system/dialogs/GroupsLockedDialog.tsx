import { ActivityFeedbackModal } from './ActivityFeedbackModal';

/** The usual text asks the patient to finish other activities, but that does not open the groups: only the service does. */
export const GroupsLockedDialog = () => <ActivityFeedbackModal type="locked" translateMessage="TRANSLATION.GROUP_IS_LOCKED.BODY" />;
