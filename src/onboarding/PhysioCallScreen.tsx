import { useNavigation } from '@react-navigation/native';
import { useId, useRef, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { formatAnswers } from '@/core/health-questions/formatAnswers';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useKeptState } from '@/core/useKeptState';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { Locked } from '@/design-system/forms/Locked';
import { Glyph } from '@/design-system/icons/Glyph';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';

import type { OnboardingNavigation } from './onboardingStack';
import { FormPage } from './parts/FormPage';
import { useOnboarding } from './useOnboarding';

const anyTime = { value: 'yes', label: 'TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.ANSWER_OPTION_YES' } as const;
const ownTime = { value: 'no', label: 'TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.ANSWER_OPTION_NO' } as const;
const question = 'TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.QUESTION';
const options = [anyTime, ownTime];
const noOption = 'TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.NO_OPTION_SELECTED_ERROR';
const noTime = 'TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.NO_TIME_GIVEN_ERROR';
type Answer = (typeof options)[number];

/** Asks when the physiotherapist may call, and with the answer completes the onboarding. */
export default function PhysioCallScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const translate = useTranslate();
  const errorId = useId();
  const { escalateError } = useApi();
  const appConfig = useAppConfig();
  const { finalizeOnboarding } = useOnboarding();
  const [answer, setAnswer] = useState<Answer>();
  const [suggestion, setSuggestion, forget] = useKeptState('time for the first call', '');
  const [hasTried, setHasTried] = useState(false);
  const { whileSending, isSending } = useStaysWhileSending();
  const page = useRef<ScrollView>(null);

  const asksForTime = answer === ownTime;
  const isComplete = answer !== undefined && (!asksForTime || suggestion !== '');

  function choose(option: Answer) {
    setHasTried(false);
    setAnswer(option);
  }

  async function finish() {
    setHasTried(true);
    if (!isComplete) return;
    const ending = { suggestion: asksForTime ? suggestion : null, answers: formatAnswers(appConfig) };
    try {
      await whileSending(() => finalizeOnboarding(ending));
      forget();
      navigation.push('RegistrationComplete');
    } catch (error) {
      escalateError(error);
    }
  }

  /** Keeps the text field, the error and the button in view, once the patient has chosen an answer or pressed the button. */
  function showEnd() {
    if (answer || hasTried) page.current?.scrollToEnd();
  }

  return (
    <FormPage ref={page} onContentSizeChange={showEnd} testID="physioCall">
      <H2 aria-level={1} translate={question} />
      <Body translate="TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.SUBTITLE" color={Colors.secondary} />
      <Locked when={isSending} style={styles.answer}>
        <StandardRadioGroup
          aria-label={translate(question)}
          options={options}
          selected={answer}
          onSelected={choose}
          flexRow={false}
          style={styles.options}
        />
        {asksForTime && (
          <StandardTextInput
            translatePlaceholder="TRANSLATION.ONBOARDING.PHYSIO_INTRO.BOOK_A_CALL.INPUT_PLACEHOLDER"
            aria-describedby={errorId}
            value={suggestion}
            onChangeText={setSuggestion}
            onFocus={showEnd}
            autoFocus
            multiline
            textAlign="left"
            textAlignVertical="top"
            style={styles.time}
          />
        )}
      </Locked>
      <ErrorMessage id={errorId} visible={hasTried && !isComplete} translateMessage={asksForTime ? noTime : noOption} />
      <StandardButton
        translate="TRANSLATION.ONBOARDING.PHYSIO_INTRO.INFO.BOOK_A_CALL"
        rightIcon={<Glyph name="arrowRight" size={16} color={isComplete ? Colors.white : Colors.secondary} />}
        inactive={!isComplete}
        onPress={finish}
        style={isComplete && Shadows.button}
        testID="continueButton"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  answer: { gap: SpacingScale.md },
  options: { flexGrow: 0 },
  time: { minHeight: 80 },
});
