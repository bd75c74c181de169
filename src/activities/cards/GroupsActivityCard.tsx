import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import lock from '@/assets/images/activities/lock.svg';
import picture from '@/assets/images/groups/card.svg';
import { go, push } from '@/core/navigation/go';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useGetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { GroupsLockedDialog } from '@/design-system/dialogs/GroupsLockedDialog';
import { Glyph } from '@/design-system/icons/Glyph';
import { ForwardLabel } from '@/design-system/links/ForwardLabel';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { Caption } from '@/design-system/typography/Caption';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useGroups, useGroupStats } from '@/groups/queries';
import { useTranslate } from '@/localisation/useTranslate';

const events = AnalyticEvents.GROUPS;

/** Invites to a group of patients. It can be put away for good once the patient has looked at the groups. */
export function GroupsActivityCard() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { api } = useApi();
  const { updateUserProperties } = useAppActions();
  const { id } = useUser();
  const { canJoinGroups } = useGroups();
  const { data: stats } = useGroupStats();
  const { data: isViewed } = useGetStorageValue('GROUPS_VIEWED');

  useEffect(() => analytics.track(events.PRESENTED_GROUPS_CARD), []);

  function open() {
    analytics.track(events.OPENED_CARD);
    if (canJoinGroups) go(navigation, 'Groups');
    else push(navigation, 'GenericDialog', { component: GroupsLockedDialog });
  }

  async function dismiss() {
    analytics.track(events.DISMISSED_CARD);
    // When it fails the card is still there to be pressed again.
    await updateUserProperties(api, id, { patient_profile: { groups_card_dismissed: true } }).catch(() => {});
  }

  return (
    <View style={styles.place}>
      <KeyboardDismissingPressable testID="groupsCard" onPress={open} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
        <Image source={picture} contentFit="cover" aria-hidden style={styles.picture} />
        <View style={styles.words}>
          <View style={styles.row}>
            <BaseText variant={TypographyType.H4} translate="TRANSLATION.GROUP_ACTIVITIES.HEADER" style={styles.title} />
            <Caption translate="TRANSLATION.ACTIVITIES_TODAY.GROUP_LABEL" color={Colors.white} style={styles.label} />
          </View>
          <BodySmall translate="TRANSLATION.GROUP_ACTIVITIES.BODY" color={Colors.secondary} />
          {stats && <BodySmall translate="TRANSLATION.GROUP_ACTIVITIES.STATISTICS" translateParams={stats} color={Colors.secondary} />}
          {canJoinGroups ? (
            <ForwardLabel translate="TRANSLATION.ACTIVITIES_TODAY.GROUP_CTA" />
          ) : (
            <Image source={lock} alt={translate('TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LOCKED_TITLE')} style={styles.lock} />
          )}
        </View>
      </KeyboardDismissingPressable>
      {canJoinGroups && isViewed && (
        <KeyboardDismissingPressable
          aria-label={translate('TRANSLATION.CLOSE')}
          hitSlop={SpacingScale.xsm}
          onPress={dismiss}
          style={styles.close}
        >
          <Glyph name="close" size={14} />
        </KeyboardDismissingPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: SpacingScale.md, marginBottom: SpacingScale.md },
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.white, boxShadow: `2px 2px 7px ${Colors.defaultShadow}26` },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', aspectRatio: 358 / 140, backgroundColor: blue._10 },
  words: { gap: SpacingScale.xsm, padding: SpacingScale.md },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SpacingScale.sm },
  title: { flexShrink: 1 },
  label: { overflow: 'hidden', paddingHorizontal: SpacingScale.sm, borderRadius: 8, backgroundColor: Colors.strongBlue },
  lock: { width: 25, height: 25, marginTop: SpacingScale.xsm },
  close: {
    position: 'absolute',
    top: SpacingScale.sm,
    right: SpacingScale.sm,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
});
