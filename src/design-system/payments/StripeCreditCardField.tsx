import type { StyleProp, ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import { CardField } from '@/platform/cards';

/** What is known of the typed card; its number never leaves the field. */
export interface CardDetails {
  /** Number, expiry and security code are there and valid. */
  complete: boolean;
  brand?: string;
}

interface StripeCreditCardFieldProps {
  setCreditCardDetails(details: CardDetails): void;
  headerTitle?: TranslationKey;
  /** Shows which cards are taken. */
  showIcons?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The one place where patients type a card. */
export function StripeCreditCardField({ setCreditCardDetails, style }: StripeCreditCardFieldProps) {
  return <CardField numberPlaceholder="0000 0000 0000 0000" cardStyle={{}} style={style} onChange={setCreditCardDetails} />;
}
