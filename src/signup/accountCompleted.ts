import type { Market } from '@/core/config/markets';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import type { User } from '@/core/user/user';

import type { ContactInformation } from './signupFields';

/** Tells the analytics service who the new patient is. */
export function accountCompleted(user: User, values: ContactInformation, market: Market) {
  const { first_name, last_name, email, phone_number, zip_code } = values;
  analytics.identify(String(user.id), {
    firstName: first_name,
    lastName: last_name,
    email,
    entryPoint: 'mobile-app',
    phoneNumber: phone_number,
    market,
    userState: user.state,
    zip_code,
  });
  analytics.track(AnalyticEvents.ONBOARDING.ACCOUNT_INFORMATION_COMPLETED);
}
