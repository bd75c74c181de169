import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import lock from '@/assets/images/activities/lock.svg';
import type { Activity } from '@/core/activities/activity';
import type { Market } from '@/core/config/markets';
import { ActivityColor } from '@/design-system/activity-headers/ActivityColor';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { Glyph } from '@/design-system/icons/Glyph';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';
import { useTranslate } from '@/localisation/useTranslate';

import { isPayment } from './isPayment';

interface CardStatusProps {
  activity: Activity;
  market: Market;
  locked: boolean;
  selfcarePolling: boolean;
}

/** The words that invite to open an activity. */
export const activityStatusText = ({ type }: Activity, market: Market) =>
  type === 'self_care_activation' || (type === 'update_payment_method' && market === 'SE')
    ? 'TRANSLATION.KV_PREMIUM.ACTIVITY.CARD.ICON_TEXT'
    : 'TRANSLATION.START';

/** A card's last line: locked, done, or ready to start. */
export function CardStatus({ activity, market, locked, selfcarePolling }: CardStatusProps) {
  const translate = useTranslate();
  const { type, completed_on } = activity;

  if ((locked && type !== 'update_payment_method') || (selfcarePolling && isPayment(activity))) {
    return <Image source={lock} alt={translate('TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LOCKED_TITLE')} style={styles.picture} />;
  }
  if (completed_on) {
    return (
      <View style={styles.row}>
        <CheckmarkBadge width={25} height={25} />
        <BodySmallBold translate="TRANSLATION.DONE" />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={[styles.circle, { backgroundColor: ActivityColor[type].secondary }]}>
        <Glyph name="arrowRight" size={14} solid color={ActivityColor[type].primary} />
      </View>
      <BodySmallBold translate={activityStatusText(activity, market)} style={styles.words} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  picture: { width: 25, height: 25 },
  circle: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  words: { flexShrink: 1 },
});
