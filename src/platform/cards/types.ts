import type { StyleProp, ViewStyle } from 'react-native';

export interface CardError {
  code: string;
  declineCode?: string;
  localizedMessage?: string;
  message: string;
}

/**
 * A refused card is an answer, not a rejection. "unreachable": nobody could say what became of the step; a payment may have gone
 * through. `detail` serves the error text; it holds no secret and no billing details.
 */
export type CardAnswer = { error: CardError | 'unreachable' } | { error?: undefined; id?: string; detail: object };

/** The operations read the one card field that is mounted; no card number ever reaches the rest of the app. */
export interface Cards {
  start(publishableKey: string): Promise<void>;
  /** Gives the id of the token. */
  createToken(): Promise<CardAnswer>;
  /** Makes a method that can be used later without the patient; gives its id. */
  createPaymentMethod(tokenId: string): Promise<CardAnswer>;
  /** Gives the id of the payment method. */
  confirmSetup(clientSecret: string): Promise<CardAnswer>;
  /** Gives the id of the payment method. With a saved method the field is not read. */
  confirmPayment(clientSecret: string, savedMethodId?: string): Promise<CardAnswer>;
  /** Gives the id of the payment intent. */
  handleNextAction(clientSecret: string): Promise<CardAnswer>;
  /** The payment's status in the provider's words, such as "requires_action"; null when it cannot be learnt. Opens nothing. */
  readPayment(clientSecret: string): Promise<string | null>;
}

export interface CardStyle {
  fontFamily?: string;
  fontSize?: number;
  textColor?: string;
  placeholderColor?: string;
  textErrorColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
}

export interface CardFieldProps {
  numberPlaceholder: string;
  cardStyle: CardStyle;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Keeps what is typed, and takes nothing more. */
  disabled?: boolean;
  /** `complete` only when number, expiry and security code are valid. */
  onChange(details: { complete: boolean; brand?: string }): void;
}
