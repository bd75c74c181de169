import { installActivityActionsHandler, type ActivityActionsHandler } from '@/core/activities/activityActions';

/** Patients may look again at whom the service asks for the referral, and change it. */
const referralActionsHandler: ActivityActionsHandler = (flags, { appConfig }) =>
  appConfig.referral?.canOpenCompletedActivity ? { ...flags, showDoneFeedback: false } : flags;

installActivityActionsHandler('book_medical_referral_meeting', referralActionsHandler);
