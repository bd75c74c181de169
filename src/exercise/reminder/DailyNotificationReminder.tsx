import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import picture from '@/assets/images/exercise/reminder-offer.svg';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { DEFAULT_REMINDER_TIME, reminderDate } from '@/core/user/reminderTime';
import { useUser } from '@/core/user/useUser';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { TimePickerModal } from '@/design-system/guided/TimePickerModal';
import { useNotificationAccess } from '@/design-system/guided/useNotificationAccess';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import { ReminderPage } from './ReminderPage';

interface DailyNotificationReminderProps {
  weekNumber: number;
  onSaved: () => void;
  onDenied: () => void;
}

const where = { type: 'daily_push', location: 'modal' };

/** Offers a daily reminder to exercise, at a time that the patient chooses. */
export function DailyNotificationReminder({ weekNumber, onSaved, onDenied }: DailyNotificationReminderProps) {
  const { id, patient_profile: profile } = useUser();
  const { api, escalateError } = useApi();
  const { updateUserProperties } = useAppActions();
  const { data: offer } = useGetStorageValue('DAILY_NOTIFICATION_REMINDER');
  const { mutateAsync: storeOffer } = useSetStorageValue('DAILY_NOTIFICATION_REMINDER');
  const notifications = useNotificationAccess();
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const [saving, setSaving] = useState(false);

  /** Storage reports its own failures; at worst the patient is asked again. */
  const remember = (state: 'never' | 'snoozed') => storeOffer({ state, weekNumber }).catch(() => {});

  async function selectTime() {
    if (await notifications.request()) setIsPickerVisible(true);
  }

  async function save(time: string | null) {
    setIsPickerVisible(false);
    setSaving(true);
    const wasEnabled = profile.daily_reminder_enabled;
    // Without a new time the stored one stays. If there is none, it is the time at which the wheel began.
    const chosen = time ?? (profile.daily_reminder_time ? undefined : DEFAULT_REMINDER_TIME);
    try {
      await updateUserProperties(api, id, {
        patient_profile: { ...(chosen && { daily_reminder_time: chosen }), daily_reminder_enabled: true },
      });
      analytics.track(AnalyticEvents.SETTINGS.NOTIFICATION_TIME_UPDATED, where);
      if (!wasEnabled) {
        analytics.track(AnalyticEvents.SETTINGS.NOTIFICATION_CHANGED, { setting: 'on', ...where });
        analytics.identify(String(id), { daily_push_enabled: true });
      }
      await remember('never');
      onSaved();
    } catch (error) {
      escalateError(error);
    }
    setSaving(false);
  }

  async function dismiss() {
    const state = offer?.state === 'snoozed' ? 'never' : 'snoozed';
    await remember(state);
    analytics.track(AnalyticEvents.DAILY_REMINDER.MODAL_NOT_NOW, { state });
    onDenied();
  }

  return (
    <ReminderPage picture={picture}>
      <View style={styles.texts}>
        <H2 aria-level={1} translate="TRANSLATION.DAILY-REMINDER_POP-UP.QUESTION_HEADING" />
        <Body translate="TRANSLATION.DAILY-REMINDER_POP-UP.QUESTION_BODY" />
      </View>
      <View style={styles.buttons}>
        <StandardButton translate="TRANSLATION.DAILY-REMINDER_POP-UP.BUTTON_SELECT_TIME" loading={saving} onPress={selectTime} />
        <TextButton translate="TRANSLATION.DAILY-REMINDER_POP-UP.BUTTON_DISMISS" onPress={dismiss} />
      </View>
      <TimePickerModal
        visible={isPickerVisible}
        date={reminderDate(profile.daily_reminder_time)}
        onClose={time => void save(time)}
        onBack={() => setIsPickerVisible(false)}
      />
    </ReminderPage>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, padding: SpacingScale.lg, gap: SpacingScale.sm },
  buttons: { alignItems: 'center', gap: SpacingScale.lg, paddingVertical: SpacingScale.md },
});
