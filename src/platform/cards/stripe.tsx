import {
  CardField as PackageField,
  confirmPayment,
  confirmSetupIntent,
  createPaymentMethod,
  createToken,
  handleNextAction,
  handleNextActionForSetup,
  handleURLCallback,
  initStripe,
  type PaymentIntent,
  type SetupIntent,
  type StripeError,
} from '@stripe/stripe-react-native';
import { addEventListener } from 'expo-linking';
import { useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { setting } from '../settings';
import { ask, lookUp } from './ask';
import type { CardAnswer, CardError, CardFieldProps, Cards } from './types';
import { cardWords } from './words';

const urlScheme = 'korvana';
/** Where the bank leads back to on iPhones; `links` keeps it from the rest of the app. */
const bankReturn = `${urlScheme}://safepay`;
const isIPhone = () => Platform.OS === 'ios';

addEventListener('url', ({ url }) => {
  if (url.startsWith(bankReturn)) handleURLCallback(url).catch(() => {}); // without it the page of the bank stays
});

let started: Promise<void> | undefined;

/** Must come before any other call of the package. If it fails, the next step tries it again. */
function start(publishableKey: string): Promise<void> {
  started ??= initStripe({ publishableKey, urlScheme }).catch((error: unknown) => {
    started = undefined;
    throw error;
  });
  return started;
}

/** The first card form may open before the app has called `start`. */
const whenStarted =
  <Input extends unknown[]>(step: (...input: Input) => Promise<CardAnswer>) =>
  async (...input: Input): Promise<CardAnswer> => {
    try {
      await start(setting('STRIPE_PUBLISHABLE_KEY') ?? '');
    } catch {
      return { error: 'unreachable' };
    }
    return step(...input);
  };

type PackageError = Partial<StripeError<string>>;

/** The package's message for an incomplete card, the same on both systems. */
const incomplete = 'Card details not complete';
const closedByPatient: PackageError = { code: 'Canceled' };

/** The package has no words, or only technical ones, for a bank's step that was closed or failed. */
function inWords({ code, localizedMessage, message, stripeErrorCode }: PackageError): string {
  const { bankRefused, cardRefused } = cardWords();
  if (code === 'Canceled' || stripeErrorCode?.endsWith('authentication_failure')) return bankRefused;
  return message === incomplete ? cardRefused : localizedMessage || message || cardRefused;
}

function refused(error: PackageError): { error: CardError } {
  const message = inWords(error);
  const code = error.stripeErrorCode || error.code || 'Unknown';
  return { error: { code, declineCode: error.declineCode || undefined, message, localizedMessage: message } };
}

/** Whether the error itself says what is wrong. Others tell only of a broken connection, or that the phone has closed the bank's page. */
const isClear = ({ code, message, type }: PackageError) => Boolean(type) || code === 'Canceled' || message === incomplete;

/** On Android the message of every broken connection begins like this. On iPhones it varies. */
const isIOException = ({ message }: PackageError) => !isIPhone() && Boolean(message?.startsWith('IOException'));

/** Whether only the connection failed. iPhones give types to the provider's refusals, Android not always. */
const isLost = (error: PackageError) => !isClear(error) && (isIPhone() || isIOException(error));

const made = (error: PackageError | undefined, id: string | undefined): CardAnswer => {
  if (!error) return { id, detail: {} };
  return isLost(error) ? { error: 'unreachable' } : refused(error);
};

interface Refusal {
  code?: string;
  decline_code?: string;
  message?: string;
}

/** A payment, or a card that is being saved, as the provider knows it. */
interface Intent {
  id: string;
  status: string;
  payment_method: string | null;
  last_payment_error?: Refusal | null;
  last_setup_error?: Refusal | null;
}

const isSetup = (clientSecret: string) => clientSecret.startsWith('seti_');

/** Asks the provider itself: on Android the package's own look-up ends the app when the connection fails. */
function readIntent(clientSecret: string): Promise<Intent | null> {
  const [id = ''] = clientSecret.split('_secret_');
  const path = `${isSetup(clientSecret) ? 'setup_intents' : 'payment_intents'}/${encodeURIComponent(id)}`;
  const headers = { authorization: `Bearer ${setting('STRIPE_PUBLISHABLE_KEY')}`, 'stripe-version': '2020-08-27' };
  return ask(`https://api.stripe.com/v1/${path}?client_secret=${encodeURIComponent(clientSecret)}`, { headers }, 10_000);
}

/** The money is taken, or on its way: nobody may pay again. */
const isDone = ({ status }: { status: string }) => /^(succeeded|processing|requires_?capture)$/i.test(status);

type Outcome = { error: CardError | 'unreachable' } | { error?: undefined; intent: Intent };

/**
 * Asks the provider for the outcome of a step that the package does not report as done: the answer can get lost after the money was taken.
 * Shows the bank's page if that is still needed.
 */
async function settle(clientSecret: string, error?: PackageError, wasAtBank = false): Promise<Outcome> {
  const intent = await lookUp(() => readIntent(clientSecret));
  if (!intent) return error?.type === 'card_error' ? refused(error) : { error: 'unreachable' };
  if (isDone(intent)) return { intent };

  if (error && isClear(error)) return refused(error);
  // Android closes the bank's page when the patient comes back from the bank's app by the icon of ours.
  if (intent.status === 'requires_action') return wasAtBank ? refused(closedByPatient) : askBank(clientSecret);
  // If the error is not clear, the provider may know of a refusal by the bank. After a broken connection that would be an older one.
  const refusal = error && isIOException(error) ? null : (intent.last_payment_error ?? intent.last_setup_error);
  if (refusal) return refused({ stripeErrorCode: refusal.code, declineCode: refusal.decline_code, message: refusal.message });
  return error && !wasAtBank ? { error: 'unreachable' } : refused(closedByPatient);
}

interface PackageAnswer {
  error?: PackageError;
  paymentIntent?: PaymentIntent.Result;
  setupIntent?: SetupIntent.Result;
}

async function finish(clientSecret: string, answer: PackageAnswer, wasAtBank = false): Promise<Outcome> {
  const told = answer.paymentIntent ?? answer.setupIntent;
  if (!told || !isDone(told)) return settle(clientSecret, answer.error, wasAtBank);
  const { id, status, paymentMethod, paymentMethodId } = told;
  return { intent: { id, status, payment_method: paymentMethod?.id || paymentMethodId } };
}

async function askBank(clientSecret: string): Promise<Outcome> {
  const showStep = isSetup(clientSecret) ? handleNextActionForSetup : handleNextAction;
  return finish(clientSecret, await showStep(clientSecret, bankReturn), true);
}

const answerWith = (outcome: Outcome, idOf: (intent: Intent) => string | null | undefined): CardAnswer =>
  outcome.error ? { error: outcome.error } : { id: idOf(outcome.intent) || undefined, detail: { status: outcome.intent.status } };

export const cards: Cards = {
  start,
  createToken: whenStarted(async () => {
    const { error, token } = await createToken({ type: 'Card' });
    return made(error, token?.id);
  }),
  createPaymentMethod: whenStarted(async token => {
    const card = { paymentMethodType: 'Card', paymentMethodData: { token } } as const;
    const { error, paymentMethod } = await createPaymentMethod(card, { setupFutureUsage: 'OffSession' });
    return made(error, paymentMethod?.id);
  }),
  confirmSetup: whenStarted(async clientSecret => {
    const answer = await confirmSetupIntent(clientSecret, { paymentMethodType: 'Card' });
    return answerWith(await finish(clientSecret, answer), intent => intent.payment_method);
  }),
  confirmPayment: whenStarted(async (clientSecret, savedMethodId) => {
    const saved = savedMethodId ? { paymentMethodData: { paymentMethodId: savedMethodId } } : {};
    const answer = await confirmPayment(clientSecret, { paymentMethodType: 'Card', ...saved });
    return answerWith(await finish(clientSecret, answer), intent => intent.payment_method || savedMethodId);
  }),
  handleNextAction: whenStarted(async clientSecret => answerWith(await settle(clientSecret), ({ id }) => id)),
  readPayment: async clientSecret => (await lookUp(() => readIntent(clientSecret)))?.status ?? null,
};

/** Nothing is needed around the field: the app's forms let buttons be pressed while the keyboard is open. */
export const CardScreen = ({ children }: { children: ReactNode }): ReactElement => <>{children}</>;

/** In larger type the number would no longer fit into its line. */
const largestScale = 1.5;

/**
 * The package reads the newest field, but loses it if an older one is removed afterwards. So this one appears only once the field before it
 * is surely gone.
 */
export function CardField({ numberPlaceholder, cardStyle, style, testID, disabled, onChange }: CardFieldProps): ReactElement {
  const [isAlone, setAlone] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAlone(true), 100);
    return () => clearTimeout(timer);
  }, []);

  const { fontScale } = useWindowDimensions();
  const { fontSize = 17, borderColor, borderWidth, borderRadius, backgroundColor } = cardStyle;
  const scaled = fontSize * Math.min(fontScale, largestScale);
  // The frame is an ordinary view's: the package's field would still take touches where `style` allows none.
  return (
    <View style={[{ borderColor, borderWidth, borderRadius, backgroundColor }, style]}>
      {isAlone && (
        <PackageField
          testID={testID}
          disabled={disabled}
          postalCodeEnabled={false}
          placeholders={{ number: numberPlaceholder }}
          cardStyle={{ ...cardStyle, borderWidth: 0, fontSize: Math.round(isIPhone() ? scaled : scaled / fontScale) }} // Android scales it
          style={StyleSheet.absoluteFill}
          onCardChange={({ complete, brand }) => onChange({ complete, brand })}
        />
      )}
    </View>
  );
}
