import { useUser } from '@/core/user/useUser';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';

import { useReminderSwitch } from './useReminderSwitch';

/** The daily reminder by e-mail. */
export function EmailSwitch() {
  const { unsubscribed } = useUser();
  const [isOn, save] = useReminderSwitch('daily_email', !unsubscribed, wanted => ({ unsubscribed: !wanted }));
  return <StandardToggleButton label="TRANSLATION.PROFILE.NOTIFICATIONS.REMINDER_EMAIL" selected={isOn} onSelectChanged={save} />;
}
