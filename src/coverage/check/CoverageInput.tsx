import { StyleSheet, View } from 'react-native';

import type { Insurer } from '@/core/insurance/insurers';
import type { ValidatorRule } from '@/core/validation/rules';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { ClearInputButton } from '@/design-system/inputs/ClearInputButton';
import { ErrorPicture } from '@/design-system/inputs/ErrorPicture';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { StandardValidation } from '@/design-system/inputs/StandardValidation';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { RequiredBlankValidator } from '@/design-system/validators/RequiredBlankValidator';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import type { CoverageType } from './coverageStack';

interface CoverageInputProps {
  coverageType: CoverageType;
  healthPlan: Insurer | null;
  memberId: string;
  showValidation: boolean;
  onChooseHealthPlan: () => void;
  onClearHealthPlan: () => void;
  onChangeMemberId: (memberId: string) => void;
}

const titles = {
  Primary: 'TRANSLATION.COVERAGE_ACTIVITY.INTRO.PRIMARY_COVERAGE',
  Secondary: 'TRANSLATION.COVERAGE_ACTIVITY.INTRO.SECONDARY_COVERAGE',
} as const;

const missing: TranslationKey = 'TRANSLATION.INPUT_VALIDATOR.REQUIRED';
const required: ValidatorRule[] = [{ function: RequiredBlankValidator.validate, label: missing }];

/** One of the patient's health plans: the insurer, chosen from a list, and the number on the member's card. */
export function CoverageInput(props: CoverageInputProps) {
  const { coverageType, healthPlan, memberId, showValidation, onChooseHealthPlan, onClearHealthPlan, onChangeMemberId } = props;
  const translate = useTranslate();
  const title = translate(titles[coverageType]);
  const isMissing = showValidation && !healthPlan;

  return (
    <View role="group" aria-label={title} testID={`coverage-${coverageType}`} style={styles.group}>
      <H4 aria-level={2}>{title}</H4>
      <StandardValidation validationError={missing} validationVisible={isMissing} style={isMissing && styles.roomForMessage}>
        <View style={styles.box}>
          <KeyboardDismissingPressable
            aria-label={healthPlan ? `${title}, ${healthPlan.name}` : translate('TRANSLATION.COVERAGE_ACTIVITY.INTRO.INPUT_PLACEHOLDER')}
            onPress={onChooseHealthPlan}
            style={styles.choice}
          >
            <Glyph name="search" size={22} color={dark_blue._50} />
            {healthPlan ? (
              <Body color={dark_blue._70} style={styles.name}>
                {healthPlan.name}
              </Body>
            ) : (
              <Body translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.INPUT_PLACEHOLDER" color={dark_blue._60} style={styles.name} />
            )}
          </KeyboardDismissingPressable>
          {isMissing && <ErrorPicture />}
          {healthPlan && <ClearInputButton onPress={onClearHealthPlan} style={styles.clear} />}
        </View>
      </StandardValidation>
      <StandardTextInput
        translatePlaceholder="TRANSLATION.COVERAGE_ACTIVITY.HEALTH_PLAN_DETAILS.MEMBER_ID"
        value={memberId}
        onChangeText={onChangeMemberId}
        validators={required}
        validationVisible={showValidation}
        icon
        showClearButton={memberId !== ''}
        placeholderTextColor={dark_blue._60}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: SpacingScale.sm2 },
  roomForMessage: { paddingBottom: SpacingScale.md2 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: SpacingScale.md,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: blue._10,
    backgroundColor: blue._5,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm,
    minHeight: 44,
    paddingVertical: SpacingScale.sm,
    paddingLeft: SpacingScale.md,
  },
  name: { flex: 1 },
  clear: { marginRight: -SpacingScale.sm },
});
