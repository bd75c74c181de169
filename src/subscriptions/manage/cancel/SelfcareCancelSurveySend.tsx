import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useApi } from '@/core/server/useApi';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { hasGuidedCare } from '@/core/subscriptions/subscription';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { TextButton } from '@/design-system/buttons/TextButton';
import { BaseCheckBox } from '@/design-system/choices/BaseCheckBox';
import { ChoiceLabel } from '@/design-system/choices/ChoiceLabel';
import { StandardCheckBoxGroup } from '@/design-system/choices/StandardCheckBoxGroup';
import { Locked } from '@/design-system/forms/Locked';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { messageField } from '@/design-system/inputs/messageField';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

import { cancelOptions, useCancelSurvey, type CancelStack } from './cancelSurvey';

const { SUBSCRIPTION_CANCELLED, REGRET_CANCEL } = AnalyticEvents.SELFCARE_MANAGEMENT;
const [noNeed, expensive, technicalIssues, anotherProvider] = cancelOptions;
const question = 'TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_BODY2';
const options = cancelOptions.map(option => ({ value: option, label: option }));

/** Asks why the patient cancels, and ends the plan. */
export function SelfcareCancelSurveySend({ navigation }: NativeStackScreenProps<CancelStack, 'SelfcareCancelSurveySend'>) {
  const { selections, onSelectionsChanged, otherSelected, otherText, onSelectedChangedOther, onChangeOtherText, forget, onClose } =
    useCancelSurvey();
  const translate = useTranslate();
  const { escalateError } = useApi();
  const { selfCareSubscription, cancelSelfCareSubscription } = useSelfCareContext();
  const { whileSending, isSending } = useStaysWhileSending();
  const { setScrollRef, scrollToEnd } = useScrollTracker();

  async function send() {
    if (!selfCareSubscription) return;
    try {
      await whileSending(() => cancelSelfCareSubscription(selfCareSubscription.id));
    } catch (error) {
      escalateError(error);
      return;
    }
    forget();
    analytics.track(SUBSCRIPTION_CANCELLED, {
      otherText,
      optionOther: otherSelected,
      optionNoNeed: selections.includes(noNeed),
      optionExpensive: selections.includes(expensive),
      optionTechnicalIssues: selections.includes(technicalIssues),
      optionAnotherProvider: selections.includes(anotherProvider),
      premiumType: hasGuidedCare(selfCareSubscription) ? 'guidedCare' : 'selfCare',
    });
    navigation.reset({ routes: [{ name: 'SelfcareCancelSurveyConfirm' }] }); // back must not lead to the survey again
  }

  function regret() {
    analytics.track(REGRET_CANCEL);
    forget();
    onClose();
  }

  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAwareScrollView ref={setScrollRef} contentContainerStyle={styles.content}>
        <H3 aria-level={1} translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_TITLE" />
        <Body translate={question} />
        <Locked when={isSending}>
          <View role="group" aria-label={translate(question)}>
            <StandardCheckBoxGroup options={options} selected={selections} onSelected={onSelectionsChanged} />
            <KeyboardDismissingPressable role="checkbox" aria-checked={otherSelected} onPress={onSelectedChangedOther} style={styles.other}>
              <BaseCheckBox checked={otherSelected} />
              <ChoiceLabel label="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_OPTION_OTHER" style={styles.label} />
            </KeyboardDismissingPressable>
          </View>
          <BaseTextInput
            {...messageField}
            value={otherText}
            translatePlaceholder="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_OTHER_PLACEHOLDER"
            onFocus={scrollToEnd}
            onChangeText={text => {
              onChangeOtherText(text);
              scrollToEnd();
            }}
          />
        </Locked>
        <CTAButton
          translationKey="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND"
          disabled={selections.length === 0 && !otherSelected}
          onPress={send}
          style={styles.button}
        />
        <TextButton
          translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_REGRET"
          disabled={isSending}
          onPress={regret}
          style={styles.button}
        />
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.md, padding: DefaultScreenPadding, paddingTop: SpacingScale.xl },
  other: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 44, paddingVertical: 8, marginBottom: SpacingScale.sm },
  label: { flexShrink: 1, marginLeft: 16, alignSelf: 'center' },
  button: { alignSelf: 'center', maxWidth: '100%', marginTop: SpacingScale.sm },
});
