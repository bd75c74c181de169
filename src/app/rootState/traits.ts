import type { User } from '@/core/user/user';

/** What the product analytics know of a patient; each place that identifies them adds its own. */
export const commonTraits = (user: User) => ({
  firstName: user.first_name,
  lastName: user.last_name,
  email: user.email,
  phoneNumber: user.patient_profile.phone_number,
  daily_email_enabled: !user.unsubscribed,
  daily_push_enabled: user.patient_profile.daily_reminder_enabled ?? false,
  groups_push_enabled: user.patient_profile.groups_push_enabled ?? false,
  zip_code: user.patient_profile.zip_code,
  userState: user.state,
  current_course_strategy: user.current_course_strategy,
});
