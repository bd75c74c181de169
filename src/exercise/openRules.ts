import { installActivityActionsHandler, type ActivityActionsHandler } from '@/core/activities/activityActions';

/** What is done stays in the activity library, where it can be done again. */
const pointToLibrary: ActivityActionsHandler = (flags, { activity, options }) =>
  flags.showDoneFeedback && !options.libraryItem
    ? { ...flags, showDoneFeedback: false, showInLibraryFeedbackForActivity: activity }
    : flags;

installActivityActionsHandler('exercise', pointToLibrary);
installActivityActionsHandler('text_lesson', pointToLibrary);
