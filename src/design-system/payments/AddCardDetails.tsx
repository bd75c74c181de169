import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAppPrivacyPolicyUrl, getAppTermsOfUseUrl } from '@/core/config/marketRules';
import { useDocumentPage } from '@/core/navigation/useDocumentPage';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { CTAButton } from '../buttons/CTAButton';
import { FormattedText } from '../content/FormattedText';
import { ExpandableFaq } from '../faq/ExpandableFaq';
import type { FaqEntry } from '../faq/Faq';
import { Locked } from '../forms/Locked';
import { SpacingScale } from '../tokens/spacing';
import { TypographyType } from '../typography/TypographyStyles';
import { StripeCreditCardField, type CardDetails } from './StripeCreditCardField';

interface AddCardDetailsProps {
  /** Saves the card in the field. The card cannot be changed until the promise has settled. */
  onConfirmPress: () => Promise<unknown>;
  /** Called with every change of the card. */
  setCreditCardDetails?: (details: CardDetails) => void;
  faqData?: readonly FaqEntry[];
}

/** The form with which patients leave a card to be charged later. It stands within a `CardScreen`. */
export function AddCardDetails({ onConfirmPress, setCreditCardDetails, faqData }: AddCardDetailsProps) {
  const appConfig = useAppConfig();
  const openPage = useDocumentPage();
  const [isComplete, setComplete] = useState(false);
  const [isSaving, setSaving] = useState(false);

  function change(details: CardDetails) {
    setComplete(details.complete);
    setCreditCardDetails?.(details);
  }

  function openTerms(link: string) {
    if (link === 'TERMS') openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.GENERAL_CONDITIONS', getAppTermsOfUseUrl(appConfig));
    if (link === 'PRIVACY') openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.PERONAL_POLICY', getAppPrivacyPolicyUrl(appConfig));
  }

  async function confirm() {
    setSaving(true);
    try {
      await onConfirmPress();
    } finally {
      setSaving(false);
    }
  }

  return (
    <View style={styles.form}>
      <View>
        <Locked when={isSaving}>
          <StripeCreditCardField
            headerTitle="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.CARD_DETAILS_TITLE"
            setCreditCardDetails={change}
          />
        </Locked>
        <FormattedText translate="TRANSLATION.SELFCARE.CONFIRM_INFO" variant={TypographyType.CAPTION} onLinkPress={openTerms} />
      </View>
      {faqData && (
        <ExpandableFaq
          title="TRANSLATION.PATIENT_CLAIM.PAYMENT_PAGE.QUESTION"
          data={faqData}
          onExpand={() => analytics.track(AnalyticEvents.PATIENT_CLAIM.FAQ_PRESSED)}
        />
      )}
      <CTAButton
        testID="confirmButton"
        translationKey="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.CONFIRM"
        icon="check"
        disabled={!isComplete}
        onPress={confirm}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: SpacingScale.md },
  button: { alignSelf: 'center', marginTop: SpacingScale.sm },
});
