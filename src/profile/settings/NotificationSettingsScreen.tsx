import { StyleSheet, View } from 'react-native';

import { useNotificationPermission } from '@/core/device/useNotificationPermission';
import { Card } from '@/design-system/layout/Card';
import { Divider } from '@/design-system/layout/Divider';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { Overline } from '@/design-system/typography/Overline';
import { useGroups } from '@/groups/queries';

import { EmailSwitch } from './EmailSwitch';
import { PushSwitch } from './PushSwitch';
import { ReminderTime } from './ReminderTime';

/** What the patient is reminded of, how and when. Each change is saved at once. */
export function NotificationSettingsScreen() {
  const { state } = useGroups();
  const [notifications] = useNotificationPermission();
  const canNotify = notifications !== 'unavailable';
  return (
    <ScreenLayout style={styles.page}>
      <View style={styles.cards}>
        <Card shouldHaveShadows={false} testID="notificationsItem" style={styles.card}>
          <Overline role="heading" aria-level={2} translate="TRANSLATION.PROFILE.NOTIFICATIONS.ACTIVITIES_HEADER" />
          <BodyBold translate="TRANSLATION.PROFILE.NOTIFICATIONS.DAILY_REMINDER_HEADER" />
          <EmailSwitch />
          <Divider style={styles.divider} />
          {canNotify && <PushSwitch type="daily_push" testID="activitiesTogglePushButton" />}
          <ReminderTime />
        </Card>
        {canNotify && state === 'ongoing' && (
          <Card shouldHaveShadows={false} testID="groupsNotificationsItem" style={styles.card}>
            <Overline role="heading" aria-level={2} translate="TRANSLATION.PROFILE.NOTIFICATIONS.GROUPS_HEADER" />
            <PushSwitch type="groups_push" testID="groupsTogglePushButton" />
          </Card>
        )}
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: blue._10 },
  cards: { gap: SpacingScale.md },
  card: { gap: SpacingScale.sm, padding: SpacingScale.md },
  divider: { marginVertical: SpacingScale.sm, marginHorizontal: 0, backgroundColor: dark_blue._10 },
});
