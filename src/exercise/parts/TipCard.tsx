import { Image } from 'expo-image';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import lamp from '@/assets/images/exercise/tip.svg';
import type { ExerciseActivity } from '@/core/activities/activity';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { HTML } from '@/design-system/content/HTML';
import { TextPresets } from '@/design-system/content/TextPresets';
import { ArrowDownIcon } from '@/design-system/icons/ArrowDownIcon';
import { ArrowUpIcon } from '@/design-system/icons/ArrowUpIcon';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';

/** Advice that opens when it is touched. */
export function TipCard({ activity: { exercise } }: { activity: ExerciseActivity }) {
  const [expanded, setExpanded] = useState(false);
  const Arrow = expanded ? ArrowUpIcon : ArrowDownIcon;

  function toggle() {
    if (!expanded) analytics.track(AnalyticEvents.ACTIVITY.EXERCISE_TIP_EXPANDED, { exercise });
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!expanded);
  }

  return (
    <KeyboardDismissingPressable aria-expanded={expanded} onPress={toggle} style={styles.card}>
      <View style={styles.heading}>
        <Image source={lamp} aria-hidden style={styles.lamp} />
        <BodyBold style={styles.title}>{exercise.tip_title}</BodyBold>
        <Arrow fill={Colors.secondary} />
      </View>
      {expanded && exercise.tip_description ? <HTML source={{ html: exercise.tip_description }} baseStyle={TextPresets.B2} /> : null}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: SpacingScale.sm2,
    padding: SpacingScale.sm2,
    gap: SpacingScale.xsm,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, minHeight: 24 },
  lamp: { width: 24, height: 24 },
  title: { flex: 1 },
});
