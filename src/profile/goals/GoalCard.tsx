import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HealthJournal } from '@/core/user/user';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { shortTextLine, textLine } from '@/design-system/content/Skeleton';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors, green } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { FigureRow } from '../me/FigureRow';
import { ProgressCard } from '../me/ProgressCard';
import type { CardState } from '../me/cardState';
import { functionalityGoal, hasGoal, painGoal, type GoalSpan } from './goal';
import type { Goal } from './requests';
import { useIsChangingGoal } from './useGoals';

function SubGoal({ title, baseline, value }: GoalSpan & { title: TranslationKey }) {
  return (
    <FigureRow backgroundColor={green._10}>
      <BodyBold translate={title} />
      <View style={styles.span}>
        <Body translate="TRANSLATION.PROFILE.ME.RANGE_FROM" color={Colors.secondary} />
        <Body>{baseline}</Body>
        <Body translate="TRANSLATION.PROFILE.ME.RANGE_TO" color={Colors.secondary} />
        <BaseText variant={TypographyType.H2} color={Colors.strongGreen}>
          {value}
        </BaseText>
      </View>
    </FigureRow>
  );
}

/** The functional tests of these joints count nothing that a goal could be set for. */
const withoutFunctionGoal = ['hand', 'shoulder', 'neck'];

interface GoalCardProps extends CardState {
  goal?: Goal;
  primaryJoint?: HealthJournal['most_painful_location'];
  /** Patients in self-care set their goal themselves, others together with their physiotherapist. */
  isActiveSelfCare: boolean;
  onUpdate: () => void;
}

/** What the patient wants to reach, from where they started. */
export const GoalCard = memo(function GoalCard({ goal, primaryJoint, isActiveSelfCare, onUpdate, ...state }: GoalCardProps) {
  const translate = useTranslate();
  const isChanging = useIsChangingGoal();
  const isActive = goal !== undefined && hasGoal(goal);
  const pain = goal && painGoal(goal);
  const functionality = goal && primaryJoint && !withoutFunctionGoal.includes(primaryJoint.location) ? functionalityGoal(goal) : null;
  const invitation = isActiveSelfCare ? 'TRANSLATION.PROFILE.ME.GOAL.EMPTY_SELFCARE' : 'TRANSLATION.PROFILE.ME.GOAL.EMPTY';

  return (
    <ProgressCard
      {...state}
      title={translate('TRANSLATION.GOAL')}
      color={green._80}
      subtitle={goal?.free_text || translate(invitation)}
      active={isActive}
      placeholder={[textLine, shortTextLine, { height: 60 }, { height: 60 }]}
    >
      {pain && <SubGoal title="TRANSLATION.PROFILE.ME.GOAL.PAIN" {...pain} />}
      {functionality && <SubGoal title="TRANSLATION.PROFILE.ME.GOAL.FUNCTIONALITY" {...functionality} />}
      {isActiveSelfCare && (
        <BaseButton
          uppercase
          variant={TypographyType.OVERLINE1}
          translate={isActive ? 'TRANSLATION.PROFILE.ME.GOAL.UPDATE' : 'TRANSLATION.PROFILE.ME.GOAL.CREATE'}
          rightIcon={<Glyph name="chevronRight" size={16} color={blue._100} />}
          loading={isChanging || undefined}
          disabled={isChanging}
          onPress={onUpdate}
          outerStyle={styles.right}
          style={styles.update}
          textStyle={styles.label}
        />
      )}
    </ProgressCard>
  );
});

const styles = StyleSheet.create({
  span: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: SpacingScale.xsm },
  right: { justifyContent: 'flex-end' },
  update: { minHeight: 44 },
  label: { color: blue._100 },
});
