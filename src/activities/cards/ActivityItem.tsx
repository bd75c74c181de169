import { Image } from 'expo-image';
import { memo, useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { Activity } from '@/core/activities/activity';
import type { ActivityActions } from '@/core/activities/activityActions';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useActiveTherapistQuery, type ActiveTherapist } from '@/core/treatment/activeTherapist';
import { getUserMarket } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { ActivityColor } from '@/design-system/activity-headers/ActivityColor';
import { getActivitySubtitle, getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { NewBadge } from '@/design-system/activity-headers/NewBadge';
import { PremiumBadge } from '@/design-system/activity-headers/PremiumBadge';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { Body } from '@/design-system/typography/Body';
import { Overline2 } from '@/design-system/typography/Overline2';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';

import { activityHeadingKeys, headingOf } from './activityHeading';
import { activityIcon } from './activityIcon';
import { CardCoverBackground } from './CardCoverBackground';
import { CardStatus } from './CardStatus';
import { isPayment } from './isPayment';
import { PhysioSection } from './PhysioSection';

interface ActivityItemProps {
  activity: Activity;
  /** Keep it the same function: then only cards that changed are drawn again. */
  onPress: ActivityActions['onPressActivityItem'];
  libraryItem?: boolean;
  missedExercises?: boolean;
  locked?: boolean;
  selfcarePolling?: boolean;
  style?: StyleProp<ViewStyle>;
}

function useReferralEvents({ type, completed_on }: Activity) {
  useEffect(() => {
    if (type !== 'book_medical_referral_meeting') return;
    const { COMPLETE_ACTIVITY_PRESSED, UNCOMPLETED_ACTIVITY_PRESENTED } = AnalyticEvents.REFERRAL;
    analytics.track(completed_on ? COMPLETE_ACTIVITY_PRESSED : UNCOMPLETED_ACTIVITY_PRESENTED);
  }, [type, completed_on]);
}

function Card({
  activity,
  onPress,
  libraryItem = false,
  missedExercises = false,
  locked = false,
  selfcarePolling = false,
  style,
  activeTherapist,
}: ActivityItemProps & { activeTherapist?: ActiveTherapist }) {
  const translate = useTranslate();
  const user = useUser();
  useReferralEvents(activity);

  const { type } = activity;
  const market = getUserMarket(user);
  const exercise = type === 'exercise' ? activity.exercise : undefined;
  const title = getActivityTitle(translate, activity, user, activeTherapist);
  const subtitle = getActivitySubtitle(translate, activity, user);
  const { source, ...size } = activityIcon(activity, market);
  const picture = <Image source={source} recyclingKey={String(source)} contentFit="contain" aria-hidden style={size} />;
  /** The plan's next step shows its picture between the texts, over the whole width. */
  const isWide = market === 'SE' && isPayment(activity);

  return (
    <KeyboardDismissingPressable
      testID={`activity-${activityHeadingKeys[type]}`}
      onPress={() => onPress(activity, { libraryItem, missedExercises, locked, selfcarePolling })}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
    >
      <View style={styles.texts}>
        <View style={styles.row}>
          <Overline2 translate={headingOf(activity, market)} color={ActivityColor[type].text} style={styles.shrink} />
          {exercise?.premium && <PremiumBadge />}
        </View>
        {isWide && <View style={styles.wide}>{picture}</View>}
        <BaseText variant={TypographyType.H4} testID={title} style={isWide && styles.belowPicture}>
          {title}
        </BaseText>
        <View style={styles.row}>
          {exercise?.displayed_first_time && !libraryItem && <NewBadge />}
          {subtitle ? (
            <Body color={Colors.secondary} style={styles.shrink}>
              {subtitle}
            </Body>
          ) : null}
        </View>
        {type === 'meet_your_pt' && <PhysioSection activeTherapist={activeTherapist} />}
        {!libraryItem && (
          <View style={styles.status}>
            <CardStatus activity={activity} market={market} locked={locked} selfcarePolling={selfcarePolling} />
          </View>
        )}
      </View>
      {!isWide && (
        <View style={styles.cover}>
          <CardCoverBackground activityType={type} />
          {picture}
        </View>
      )}
    </KeyboardDismissingPressable>
  );
}

function PhysioCard(props: ActivityItemProps) {
  const { data: activeTherapist } = useActiveTherapistQuery();
  return <Card {...props} activeTherapist={activeTherapist} />;
}

/** One activity of the plan, as a card to press. */
export const ActivityItem = memo(function ActivityItem(props: ActivityItemProps) {
  return props.activity.type === 'meet_your_pt' ? <PhysioCard {...props} /> : <Card {...props} />;
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 150,
    marginHorizontal: SpacingScale.md,
    marginBottom: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: `2px 2px 7px ${Colors.defaultShadow}26`,
  },
  pressed: { opacity: 0.8 },
  // Large type and a narrow phone take room from the picture, not from the words.
  texts: { flex: 1, minWidth: 168, padding: SpacingScale.md, gap: SpacingScale.xsm },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SpacingScale.sm },
  shrink: { flexShrink: 1 },
  wide: { aspectRatio: 19 / 7 },
  belowPicture: { marginTop: SpacingScale.sm },
  status: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: SpacingScale.sm },
  cover: {
    width: 128,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
  },
});
