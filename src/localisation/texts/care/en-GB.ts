import type { Texts } from '../../textKeys';

export default {
  'ACTIVITY_TITLES.PHYSIO': 'Meet your physiotherapist',
  'ACTIVITIES_ITEM_MESSAGES.LOCKED_TITLE': 'Locked',
  'PAUSED_TREATMENT.NO_END_DATE':
    'Your programme is paused.\n\nWhen you want to start again, send your therapist a message or <a href="SUPPORT">contact support</a>.',
  'PAUSED_TREATMENT.WITH_END_DATE':
    'Your programme is paused until <b>{date}.</b>\n\nIf you have any questions, <a href="SUPPORT">contact support</a>.',
  'PAUSED_TREATMENT.ALERT': 'Your programme will be paused on {date}.',
  'EXERCISE_PAGE.MOBILITY_EASY':
    'Good. This exercise keeps you mobile and has only one level. If you want to do more, ask your physiotherapist for advice.',
  'EXERCISE_PAGE.MOBILITY_HARD':
    'This exercise has only one level. Move only as far as feels OK, and ask your physiotherapist if you need advice.',
  'EXERCISE_PAGE.MAXIMUM_LEVEL_TOO_EASY':
    'Well done, you’ve reached the toughest variation. Add a few repetitions, or ask your physiotherapist for more ideas.',
  'EXERCISE_PAGE.MINIMUM_LEVEL_TOO_HARD':
    'This is the easiest variation. Split the repetitions into smaller sets with rest in between, or ask your physiotherapist for advice.',
  'EXERCISE_PAGE.RESISTANCE_BAND_TOO_HARD':
    'Don’t have a resistance band, or want an easier variation? Send your physiotherapist a message.',
  'EXERCISE_PAGE.FOLLOW_UP_INFORMATION': 'You don’t have to write anything. If you do, it goes to your physiotherapist.',
  'EXERCISE_PAGE.HAND_FOLLOWUP.BODY': 'You can always write to your physiotherapist about the exercise.',
  'WEEK_ZERO_SLIDE_THREE.TITLE': 'Unlimited support from your personal physiotherapist',
  'WEEK_ZERO_SLIDE_THREE.TEXT': 'Your physiotherapist follows your progress and is there for you when you need it. Just send a message.',
  'WEEK_ZERO_SLIDE_FIVE.TEXT': 'Your physiotherapist and reminders on your phone help you keep up the routine.',
  THERAPIST_ROLE: 'Physiotherapist',
  THERAPIST_CHANGE_BADGE: 'You have a new physiotherapist',
  'CALL_PREP_GUIDE.OPEN_THE_APP_BODY':
    'Open the app a few minutes before your appointment and make sure you’re signed in. Your physiotherapist will call you there.',
  'CALL_PREP_GUIDE.MIC_ACCESS_BODY': 'The app needs your microphone so that your physiotherapist can hear you.',
  'DROPIN.INTRO.HEADER': 'Before you start, you’ll have a call with a physiotherapist',
  'DROPIN.MATCHING.HEADER': 'Finding the right physiotherapist for you',
  'GROUP_GUIDELINE.BODY2': 'Medical questions are for your physiotherapist or another medical professional, not for the group.',
  'GROUP_IS_LOCKED.BODY': 'Groups aren’t open to you yet.',
} satisfies Texts;
