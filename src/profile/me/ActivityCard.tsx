import { memo } from 'react';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { textLine } from '@/design-system/content/Skeleton';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { FigureRow } from './FigureRow';
import { ProgressCard } from './ProgressCard';
import type { CardState } from './cardState';

interface ActivityCardSubSectionProps {
  title: TranslationKey;
  completed: number;
  total: number;
}

function ActivityCardSubSection({ title, completed, total }: ActivityCardSubSectionProps) {
  return (
    <FigureRow backgroundColor={blue._10}>
      <BodyBold translate={title} />
      <BaseText variant={TypographyType.H2} color={Colors.strongBlue}>
        {completed}
        <BaseText variant={TypographyType.H2} color={completed === total ? Colors.strongBlue : dark_blue._70}>{` / ${total}`}</BaseText>
      </BaseText>
    </FigureRow>
  );
}

interface ActivityCardProps extends CardState {
  statistics?: { completedExercises: number; totalExercises: number; completedLessons: number; totalLessons: number };
  weekNumber?: number;
  isPaused: boolean;
  onPressActivityLibrary: () => void;
}

function subtitleOf(isActive: boolean, isPaused: boolean): TranslationKey {
  if (isPaused) return 'TRANSLATION.PROFILE.ME.PAUSED_TREATMENT';
  return isActive ? 'TRANSLATION.PROFILE.ME.ACTIVITY.ACTIVE' : 'TRANSLATION.PROFILE.ME.ACTIVITY.EMPTY';
}

/** What the patient has done this week, and the way to all that they may do again. */
export const ActivityCard = memo(function ActivityCard({
  statistics,
  weekNumber = 0,
  isPaused,
  onPressActivityLibrary,
  ...state
}: ActivityCardProps) {
  const translate = useTranslate();
  const isActive = weekNumber > 0;
  const { completedExercises = 0, totalExercises = 0, completedLessons = 0, totalLessons = 0 } = statistics ?? {};

  return (
    <ProgressCard
      {...state}
      title={translate('TRANSLATION.PROFILE.ME.ACTIVITY.ACTIVITY')}
      color={blue._80}
      subtitle={translate(subtitleOf(isActive, isPaused))}
      active={isActive && !isPaused}
      placeholder={[textLine, { height: 80 }, { height: 80 }]}
    >
      {isActive && !isPaused && (
        <ActivityCardSubSection title="TRANSLATION.EXERCISES" completed={completedExercises} total={totalExercises} />
      )}
      {isActive && !isPaused && totalLessons > 0 && (
        <ActivityCardSubSection title="TRANSLATION.LESSONS" completed={completedLessons} total={totalLessons} />
      )}
      {isActive && (
        <StandardButton
          translate="TRANSLATION.PROFILE.ME.ACTIVITY.ACTIVITIES_LIBRARY"
          rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
          onPress={onPressActivityLibrary}
        />
      )}
    </ProgressCard>
  );
});
