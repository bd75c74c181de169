import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { saveCreditCardInfo } from '@/core/payments/saveCreditCardInfo';
import { useStaysWhilePaying } from '@/core/payments/useStaysWhilePaying';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Card } from '@/design-system/layout/Card';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { StripeCreditCardField } from '@/design-system/payments/StripeCreditCardField';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H5 } from '@/design-system/typography/H5';
import { CardScreen } from '@/platform/cards';

export interface SelfcareChangeCreditCardDetailsProps {
  /** Called once, after the new card was saved. It closes the screen. */
  onCreditCardChangeSuccess(): void;
}

/** Takes a new card, which pays the patient's plan from now on. Fills a screen below its header. */
export default function SelfcareChangeCreditCardDetails({ onCreditCardChangeSuccess }: SelfcareChangeCreditCardDetailsProps) {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { whilePaying, untouchable } = useStaysWhilePaying();
  const [isComplete, setComplete] = useState(false);

  async function save() {
    analytics.track(AnalyticEvents.PAYMENT.PRESSED_SAVED_CARD_DETAILS);
    try {
      await whilePaying(() => saveCreditCardInfo(api));
    } catch (error) {
      escalateError(error, getErrorModalConfig(error));
      return;
    }
    await refreshUser(api).catch((error: unknown) => reportError(error, 'warn')); // the card is saved all the same
    analytics.track(AnalyticEvents.PAYMENT.CREDIT_CARD_DETAILS_CHANGED);
    onCreditCardChangeSuccess();
  }

  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
        <KeyboardAwareScrollView contentContainerStyle={styles.content}>
          <Card style={styles.card}>
            <H5 translate="TRANSLATION.CHANGE_CC.HEADER" />
            <StripeCreditCardField setCreditCardDetails={({ complete }) => setComplete(complete)} style={[styles.field, untouchable]} />
            <CTAButton
              translationKey="TRANSLATION.CHANGE_PASSWORD_SCREEN.SEND"
              disabled={!isComplete}
              onPress={save}
              style={styles.button}
            />
          </Card>
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { padding: DefaultScreenPadding },
  card: { ...readingColumn, paddingHorizontal: SpacingScale.sm2 },
  field: { marginBottom: SpacingScale.md },
  button: { alignSelf: 'center' },
});
