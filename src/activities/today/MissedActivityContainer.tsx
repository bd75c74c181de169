import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import type { ExerciseActivity } from '@/core/activities/activity';
import type { ActivityActions } from '@/core/activities/activityActions';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ArrowDownIcon } from '@/design-system/icons/ArrowDownIcon';
import { ArrowUpIcon } from '@/design-system/icons/ArrowUpIcon';
import { SuccessIcon } from '@/design-system/icons/SuccessIcon';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { TranslationKey } from '@/localisation/textKeys';

import { ActivityItem } from '../cards/ActivityItem';
import { isDone } from './todayRules';

interface MissedActivityContainerProps {
  activities: ExerciseActivity[];
  onPressActivity: ActivityActions['onPressActivityItem'];
  locked: boolean;
}

function titleOf(activities: ExerciseActivity[]): TranslationKey {
  if (activities.every(isDone)) return 'TRANSLATION.MISSED_EXERCISES.CAUGHT_UP';
  return activities.length === 1
    ? 'TRANSLATION.MISSED_EXERCISES.MISSED_EXERCISE_HEADER_ONE'
    : 'TRANSLATION.MISSED_EXERCISES.MISSED_EXERCISE_HEADER_MORE';
}

/** Yesterday's exercises, folded away. They start open for a patient who has begun to catch up. */
export function MissedActivityContainer({ activities, onPressActivity, locked }: MissedActivityContainerProps) {
  const caughtUp = activities.every(isDone);
  const [isExpanded, setExpanded] = useState(() => !caughtUp && activities.some(isDone));

  function toggle() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (!isExpanded) analytics.track(AnalyticEvents.ACTIVITY.MISSED_EXERCISES_EXPANDED);
    setExpanded(!isExpanded);
  }

  return (
    <View style={[styles.panel, isExpanded && styles.expanded]}>
      <KeyboardDismissingPressable aria-expanded={isExpanded} onPress={toggle} testID="missedExercises" style={styles.bar}>
        {caughtUp && <SuccessIcon />}
        <BodyBold translate={titleOf(activities)} color={isExpanded ? Colors.white : dark_blue._70} style={styles.title} />
        {isExpanded ? <ArrowUpIcon fill={Colors.white} /> : <ArrowDownIcon />}
      </KeyboardDismissingPressable>
      {isExpanded &&
        activities.map(activity => (
          <ActivityItem
            key={activity.id}
            activity={activity}
            onPress={onPressActivity}
            missedExercises
            locked={locked}
            style={styles.card}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: SpacingScale.md, marginBottom: SpacingScale.md, borderRadius: 12, backgroundColor: blue._10 },
  expanded: { backgroundColor: dark_blue._70 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2, minHeight: 60, paddingHorizontal: SpacingScale.md },
  title: { flex: 1 },
  card: { marginHorizontal: SpacingScale.sm },
});
