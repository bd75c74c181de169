import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { painLocationJoint } from '@/core/treatment/painLocationJoint';
import type { HealthJournal } from '@/core/user/user';
import { shortTextLine, textLine } from '@/design-system/content/Skeleton';
import { Divider } from '@/design-system/layout/Divider';
import { dark_blue, purple, yellow } from '@/design-system/tokens/colors';
import { BaseText } from '@/design-system/typography/BaseText';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';

import { functionalityGoal, painGoal, type GoalSpan } from '../goals/goal';
import type { Goal } from '../goals/requests';
import { FigureRow } from './FigureRow';
import { ProgressCard } from './ProgressCard';
import { ProgressChart, type ChartLook } from './ProgressChart';
import type { CardState } from './cardState';
import { improvement } from './chart';
import type { ReportPoint } from './reports';

const painLook: ChartLook = {
  unit: 'PAIN',
  unitColor: purple._80,
  backgroundColor: purple._10,
  values: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
};
const functionLook: ChartLook = {
  unit: 'FUNCTIONALITY',
  unitColor: yellow._100,
  backgroundColor: yellow._10,
  values: [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20],
};

interface ImprovementCardProps {
  start: number;
  current: number;
  backgroundColor: string;
}

function ImprovementCard({ start, current, backgroundColor }: ImprovementCardProps) {
  return (
    <>
      <FigureRow backgroundColor={backgroundColor}>
        <View>
          <BodyBold translate="TRANSLATION.PROFILE.ME.SINCE_START" />
          <Body translate="TRANSLATION.PROFILE.ME.RANGE" translateParams={{ baselineValue: start, currentValue: current }} />
        </View>
        <BaseText variant={TypographyType.H2}>{improvement(start, current)}</BaseText>
      </FigureRow>
      <Divider style={styles.divider} />
    </>
  );
}

const placeholder = [textLine, shortTextLine, { height: 64 }, { height: 2 }, shortTextLine, { height: 320 }];

interface ReportCardProps extends CardState {
  title: string;
  subtitle?: string;
  goal: GoalSpan | null | undefined;
  /** First report first. */
  reports: readonly ReportPoint[] | undefined;
  look: ChartLook;
}

function ReportCard({ goal, reports = [], look, ...card }: ReportCardProps) {
  const [first, ...later] = reports;
  const latest = later.at(-1);
  return (
    <ProgressCard {...card} color={look.unitColor} placeholder={placeholder}>
      {first && latest && <ImprovementCard start={first.y} current={latest.y} backgroundColor={look.backgroundColor} />}
      {first && <ProgressChart {...look} points={[first, ...later]} goal={goal?.value || null} />}
    </ProgressCard>
  );
}

interface ReportsProps extends CardState {
  goal: Goal | undefined;
  reports: readonly ReportPoint[] | undefined;
}

/** How the patient's pain has changed from week to week. */
export const PainReportCard = memo(function PainReportCard({
  goal,
  primaryJoint,
  ...rest
}: ReportsProps & { primaryJoint?: HealthJournal['most_painful_location'] }) {
  const translate = useTranslate();
  return (
    <ReportCard
      {...rest}
      title={translate('TRANSLATION.PROFILE.ME.PAIN.TITLE')}
      subtitle={primaryJoint && translate('TRANSLATION.PROFILE.ME.PAIN.SUBTITLE', { painJoint: painLocationJoint(primaryJoint) })}
      goal={goal && painGoal(goal)}
      look={painLook}
    />
  );
});

/** How the results of the functional tests have changed. */
export const FunctionReportCard = memo(function FunctionReportCard({ goal, ...rest }: ReportsProps) {
  const translate = useTranslate();
  return (
    <ReportCard
      {...rest}
      title={translate('TRANSLATION.PROFILE.ME.FUNCTION.TITLE')}
      subtitle={translate('TRANSLATION.PROFILE.ME.FUNCTION.SUBTITLE')}
      goal={goal && functionalityGoal(goal)}
      look={functionLook}
    />
  );
});

const styles = StyleSheet.create({ divider: { marginVertical: 0, marginHorizontal: 0, backgroundColor: dark_blue._10 } });
