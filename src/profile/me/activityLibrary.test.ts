import type { Activity, CurrentActivities } from '@/core/activities/activity';
import type { User } from '@/core/user/user';

import { isLibraryLocked } from './activityLibrary';

const offer = (grace_period_expired: boolean) =>
  ({ activities: [{ type: 'text_lesson' }, { type: 'self_care_activation', grace_period_expired }] as Activity[] }) as CurrentActivities;

test.each([
  { who: 'in self-care on trial', country: 'Sweden', status: 'trialing', locked: true },
  { who: 'who pays for self-care', country: 'Sweden', status: 'active', locked: false },
  { who: 'who pays, but has let an offer pass', country: 'Sweden', status: 'active', activities: offer(true), locked: true },
  { who: 'who pays and may still accept an offer', country: 'Sweden', status: 'active', activities: offer(false), locked: false },
  { who: 'in self-care in a market without it', country: 'France', status: null, locked: false },
])('the library of a patient $who', ({ country, status, activities = null, locked }) => {
  const user = { patient_profile: { in_self_care: true, country, stripe_subscription_status: status } } as User;
  expect(isLibraryLocked(user, activities)).toBe(locked);
});
