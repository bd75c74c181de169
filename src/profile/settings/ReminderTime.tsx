import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reminderDate } from '@/core/user/reminderTime';
import { useUser } from '@/core/user/useUser';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { TimePickerModal } from '@/design-system/guided/TimePickerModal';
import { ArrowDownIcon } from '@/design-system/icons/ArrowDownIcon';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { useDates } from '@/localisation/useDates';
import { useTranslate } from '@/localisation/useTranslate';
import { device } from '@/platform/device';

const label = 'TRANSLATION.PROFILE.NOTIFICATIONS.DAILY_REMINDER_LABEL';

/** When the daily reminder comes. It can be set while the reminder is off, and does not switch it on. */
export function ReminderTime() {
  const { id, patient_profile: profile } = useUser();
  const { api, escalateError } = useApi();
  const { updateUserProperties } = useAppActions();
  const translate = useTranslate();
  const { wallTime } = useDates();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [pending, setPending] = useState<string>();
  const time = reminderDate(pending ?? profile.daily_reminder_time);
  const shownTime = wallTime(time, device.uses24HourClock());

  async function save(chosen: string | null) {
    setIsPickerOpen(false);
    setPending(chosen ?? undefined);
    try {
      await updateUserProperties(api, id, { patient_profile: chosen ? { daily_reminder_time: chosen } : {} });
    } catch (error) {
      escalateError(error);
    }
    setPending(undefined);
    analytics.track(AnalyticEvents.SETTINGS.NOTIFICATION_TIME_UPDATED, { type: 'daily_push' });
  }

  return (
    <View testID="dailyTimeReminder" style={styles.row}>
      <Body translate={label} style={styles.label} />
      <KeyboardDismissingPressable
        role="button"
        testID="dailyTimeReminderTimePicker"
        aria-label={`${translate(label)} ${shownTime}`}
        disabled={pending !== undefined}
        onPress={() => setIsPickerOpen(true)}
        style={styles.time}
      >
        <BodyBold>{shownTime}</BodyBold>
        <ArrowDownIcon />
      </KeyboardDismissingPressable>
      {isPickerOpen && <TimePickerModal visible date={time} onClose={chosen => void save(chosen)} onBack={() => setIsPickerOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  time: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, minHeight: 44, paddingLeft: SpacingScale.md },
});
