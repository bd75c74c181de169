import type { Texts } from '../../textKeys';
import { repeated } from '../repeated';
import en from './en';

export default {
  ...repeated(en, [
    'ACTIVITIES_TODAY.MEET_YOUR_PHYSIO.GO_TO_EXERCISE',
    'EXERCISE_PAGE.FEEDBACK',
    'WEEK_ZERO_SLIDE_STORE.TITLE',
    'WEEK_ZERO_SLIDE_STORE.TEXT',
    'MEETING.UPCOMING.UPCOMING_APPOINTMENT',
  ]),
  'ACTIVITIES_TODAY.US_INSURANCE_NO_LONGER_VALID':
    'We couldn’t find an eligible health plan with the insurance details you gave us. Please update your coverage to continue your treatment.',
  'ACTIVITY_TITLES.UPDATE_PAYMENT_METHOD': 'Upgrade your plan',
  'ACTIVITY_TITLES.UPDATE_INSURANCE': 'Check your coverage',
  'ACTIVITIES_ITEM_MESSAGES.LOCKED_TITLE': 'Locked',
} satisfies Texts;
