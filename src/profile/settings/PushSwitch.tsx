import { useUser } from '@/core/user/useUser';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';
import { useNotificationAccess } from '@/design-system/guided/useNotificationAccess';

import { useReminderSwitch } from './useReminderSwitch';

const fields = { daily_push: 'daily_reminder_enabled', groups_push: 'groups_push_enabled' } as const;

/** Switches one kind of notification. It is on only where the device shows notifications at all. */
export function PushSwitch({ type, testID }: { type: keyof typeof fields; testID: string }) {
  const field = fields[type];
  const isStored = useUser().patient_profile[field];
  const { hasAccess, request } = useNotificationAccess();
  const [isOn, save] = useReminderSwitch(type, hasAccess && isStored, wanted => ({ patient_profile: { [field]: wanted } }));

  async function change(wanted: boolean) {
    const isAllowed = await request();
    if (isAllowed && wanted !== isStored) await save(wanted);
  }

  return (
    <StandardToggleButton testID={testID} label="TRANSLATION.PROFILE.ITEMS.PUSH_NOTIFICATIONS" selected={isOn} onSelectChanged={change} />
  );
}
