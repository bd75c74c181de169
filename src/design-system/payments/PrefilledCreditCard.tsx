import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TextButton } from '../buttons/TextButton';
import { CreditCardDetails } from './CreditCardDetails';
import { StripeCreditCardField, type CardDetails } from './StripeCreditCardField';

interface PrefilledCreditCardProps {
  /** The saved card, if there is one. */
  customer?: { provider: string; last_four: string };
  /** Told of the typed card, and of nothing complete when the patient returns to the saved one. */
  setCreditCardDetails: (details: CardDetails) => void;
  /** Told whether another card is to be typed. */
  onChangeCreditCardPress?: (isEditing: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** The saved card, in whose place another one can be typed. It stands within a `CardScreen`. */
export function PrefilledCreditCard({ customer, setCreditCardDetails, onChangeCreditCardPress, style }: PrefilledCreditCardProps) {
  const [isEditing, setEditing] = useState(false);

  function edit(editing: boolean) {
    setEditing(editing);
    onChangeCreditCardPress?.(editing);
  }

  return (
    <View testID="prefilledCreditCard" style={[styles.card, style]}>
      {customer && !isEditing ? (
        <CreditCardDetails
          inLineChangeButton
          customer={customer}
          translateButton="TRANSLATION.PAYMENT.EDIT"
          onChangeCreditCardPress={() => edit(true)}
        />
      ) : (
        <>
          <StripeCreditCardField headerTitle="TRANSLATION.SUBSCRIPTION_DETAILS.CREDIT_CARD" setCreditCardDetails={setCreditCardDetails} />
          {customer && <TextButton translate="TRANSLATION.CANCEL" onPress={() => edit(false)} style={styles.cancel} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 90 },
  cancel: { alignSelf: 'flex-end' },
});
