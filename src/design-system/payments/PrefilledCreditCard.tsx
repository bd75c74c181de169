import { StyleSheet, View } from 'react-native';

import { TextButton } from '../buttons/TextButton';
import { CreditCardDetails } from './CreditCardDetails';
import { StripeCreditCardField, type CardDetails } from './StripeCreditCardField';

export interface PrefilledCreditCardProps {
  /** The saved card, if there is one. */
  customer?: { provider: string; last_four: string };
  /** Called with the typed card, and with `complete: false` when the patient returns to the saved one. */
  setCreditCardDetails: (details: CardDetails) => void;
  /** False as soon as the patient wants another card. The form must not be sent then before that card is complete. */
  usesSavedCard: boolean;
  setUsesSavedCard: (usesSavedCard: boolean) => void;
}

/** The saved card, in whose place another one can be typed. It stands within a `CardScreen`. */
export function PrefilledCreditCard({ customer, setCreditCardDetails, usesSavedCard, setUsesSavedCard }: PrefilledCreditCardProps) {
  return (
    <View testID="prefilledCreditCard" style={styles.card}>
      {customer && usesSavedCard ? (
        <CreditCardDetails
          inLineChangeButton
          customer={customer}
          translateButton="TRANSLATION.PAYMENT.EDIT"
          onChangeCreditCardPress={() => setUsesSavedCard(false)}
        />
      ) : (
        <>
          <StripeCreditCardField headerTitle="TRANSLATION.SUBSCRIPTION_DETAILS.CREDIT_CARD" setCreditCardDetails={setCreditCardDetails} />
          {customer && <TextButton translate="TRANSLATION.CANCEL" onPress={() => setUsesSavedCard(true)} style={styles.cancel} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 90 },
  cancel: { alignSelf: 'flex-end' },
});
