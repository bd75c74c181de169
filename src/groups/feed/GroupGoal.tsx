import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ProgressBar } from '@/design-system/content/ProgressBar';
import { ArrowDownIcon } from '@/design-system/icons/ArrowDownIcon';
import { ArrowUpIcon } from '@/design-system/icons/ArrowUpIcon';
import { green } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { Overline } from '@/design-system/typography/Overline';
import { useTranslate } from '@/localisation/useTranslate';

import type { Group } from '../group';
import { card } from './feedStyles';

interface GroupGoalProps {
  group: Pick<Group, 'activitiesCompleted' | 'activitiesGoal'>;
  daysLeft?: number;
}

/** What the members reach together. */
export function GroupGoal({ group: { activitiesCompleted: completed, activitiesGoal: goal }, daysLeft }: GroupGoalProps) {
  const translate = useTranslate();
  const [isExpanded, setExpanded] = useState(false);
  if (completed === undefined || goal === undefined) return null;

  return (
    <View style={card}>
      <KeyboardDismissingPressable aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)} style={styles.row}>
        <Overline translate="TRANSLATION.GROUP_GOAL.HEADER" />
        {isExpanded ? <ArrowUpIcon /> : <ArrowDownIcon />}
      </KeyboardDismissingPressable>
      {isExpanded && <Body translate="TRANSLATION.GROUP_GOAL.BODY" style={styles.explanation} />}
      <H4 aria-level={2} translate="TRANSLATION.GROUP_GOAL.TITLE" />
      <ProgressBar
        aria-label={translate('TRANSLATION.GROUP_GOAL.TITLE')}
        progress={goal > 0 ? completed / goal : 0}
        duration={500}
        style={styles.track}
        barStyle={styles.bar}
      />
      <View style={styles.row}>
        <Body>
          {completed}/{goal}
        </Body>
        {daysLeft !== undefined && <Body translate="TRANSLATION.GROUP_GOAL.DAYS_LEFT" translateParams={{ count: daysLeft }} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  track: { height: 16, marginVertical: SpacingScale.sm, overflow: 'hidden', borderRadius: 8 },
  bar: { borderTopRightRadius: 8, borderBottomRightRadius: 8, backgroundColor: green._100 },
  explanation: { marginBottom: SpacingScale.sm },
});
