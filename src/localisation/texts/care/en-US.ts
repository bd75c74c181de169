import type { Texts } from '../../textKeys';

export default {
  'ACTIVITIES_TODAY.US_INSURANCE_NO_LONGER_VALID':
    'We couldn’t find an eligible health plan with the insurance details you gave us. Please update your coverage to continue your treatment.',
  'ACTIVITY_TITLES.UPDATE_PAYMENT_METHOD': 'Upgrade your plan',
  'ACTIVITY_TITLES.UPDATE_INSURANCE': 'Check your coverage',
  'ACTIVITIES_ITEM_MESSAGES.LOCKED_TITLE': 'Locked',
  'CALL_PREP_GUIDE.OPEN_THE_APP_BODY':
    'Open the app a few minutes before your appointment and make sure you’re signed in. Your physical therapist will call you there.',
  'GROUP_IS_LOCKED.BODY': 'Groups aren’t open to you yet.',
} satisfies Texts;
