import { StyleSheet, View } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { usePatientFee } from '@/core/payments/patientFee';
import { useSavePaymentMethod } from '@/core/payments/useSavePaymentMethod';
import { useApi } from '@/core/server/useApi';
import { useWhileOpen } from '@/core/useWhileOpen';
import { Divider } from '@/design-system/layout/Divider';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { AddCardDetails } from '@/design-system/payments/AddCardDetails';
import { blue, Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H3 } from '@/design-system/typography/H3';
import { CardScreen } from '@/platform/cards';

import { useFinishPaymentDetails } from './paymentDetailsFlow';

const faqData = [
  {
    question: { translate: 'TRANSLATION.PATIENT_CLAIM.PAYMENT_PAGE.QUESTION' },
    answer: { translate: 'TRANSLATION.PATIENT_CLAIM.PAYMENT_PAGE.ANSWER' },
  },
] as const;

/** Takes the card from which the patient fee is drawn after each consultation. */
export default function CardPaymentDetailsScreen() {
  const { escalateError } = useApi();
  const whileOpen = useWhileOpen();
  const patientFee = usePatientFee();
  const savePaymentMethod = useSavePaymentMethod();
  const finish = useFinishPaymentDetails();
  const { setScrollRef, ScrollTargetView, scrollTo, scrollToEnd } = useScrollTracker();

  async function save() {
    try {
      if (await whileOpen(savePaymentMethod())) await finish();
    } catch (error) {
      escalateError(error, getErrorModalConfig(error));
    }
  }

  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} testID="cardPaymentDetailsScreen" style={styles.page}>
        <KeyboardAwareScrollView ref={setScrollRef} onKeyboardShown={() => scrollTo('card')} contentContainerStyle={styles.content}>
          <H3 translate="TRANSLATION.PATIENT_CLAIM.PAYMENT_PAGE.HEADER" />
          <Body translate="TRANSLATION.PATIENT_CLAIM.PAYMENT_PAGE.BODY" />
          {patientFee.isError && <LoadFailed onRetry={patientFee.refetch} />}
          {patientFee.data && (
            <View style={styles.fee}>
              <BodyBold translate="TRANSLATION.PATIENT_CLAIM.PATIENT_FEE" style={styles.label} />
              <BodyBold
                translate="TRANSLATION.PATIENT_CLAIM.AMOUNT"
                translateParams={{ patientFee: patientFee.data }}
                style={styles.amount}
              />
            </View>
          )}
          <Divider style={styles.line} />
          <ScrollTargetView id="card">
            <AddCardDetails
              faqData={faqData}
              setCreditCardDetails={({ complete }) => complete && scrollToEnd()} // the button may lie below the keyboard
              onConfirmPress={save}
            />
          </ScrollTargetView>
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.md, padding: DefaultScreenPadding },
  fee: { flexDirection: 'row', justifyContent: 'space-between', gap: SpacingScale.md },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
  line: { marginHorizontal: 0, marginVertical: 0, backgroundColor: blue._15 },
});
