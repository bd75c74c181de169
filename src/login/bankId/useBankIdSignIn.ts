import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';

import { NetworkError } from '@/core/errors';
import { push } from '@/core/navigation/go';
import { useRootActions, type SignInResult } from '@/core/root/actions';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { UnsupportedUserError } from '@/core/session/requests';
import { usePublicAuthApi } from '@/core/session/signUp';
import { timeout } from '@/core/timeout';
import { canOpenUrl, openUrl } from '@/design-system/links/linking';
import type { TranslationKey } from '@/localisation/textKeys';

import type { LoginStack } from '../loginStack';
import { BankIdApiError } from './errors';
import { bankIdInitSession, bankIdSignIn, type BankIdSession } from './requests';
import { getApiErrorTranslation, getProgressStatusTranslationKey } from './texts';

export enum BankIdLoginState {
  IDLE,
  LOOKING_FOR_BANKID_APP,
  INITIALISING_SESSION,
  INITIALISING_SESSION_ON_OTHER_DEVICE,
  LAUNCHING_BANKID_APP,
  CHECKING_SESSION_PROGRESS,
  LOGGED_IN,
}

export enum BankIdLoginView {
  LANDING,
  PERSONAL_NUMBER,
  PROCESSING,
}

const APP_START_ADDRESS = 'https://app.bankid.com/';
const POLL_INTERVAL = 3000;
const TIME_LIMIT = 180_000;
/** How many questions in a row may fail: iPhones cut a request off each time the BankID app comes to the front. */
const RETRIES = 3;

interface Progress {
  state: BankIdLoginState;
  view: BankIdLoginView;
  message?: TranslationKey;
}

interface Order extends BankIdSession {
  startedAt: number;
}

/** Whether the patient is still waiting for this attempt. */
type IsCurrent = () => boolean;

const atLanding: Progress = { state: BankIdLoginState.IDLE, view: BankIdLoginView.LANDING };
const atPersonalNumber: Progress = { state: BankIdLoginState.IDLE, view: BankIdLoginView.PERSONAL_NUMBER };

/**
 * Signs in with BankID: with the app on this device or, by personal number, with the app on another one. An attempt ends silently at its
 * next step when the patient has closed it, begun a new one or left the screen.
 */
export function useBankIdSignIn() {
  const navigation = useNavigation<NativeStackNavigationProp<LoginStack>>();
  const appConfig = useAppConfig();
  const publicAuthApi = usePublicAuthApi();
  const { authenticate } = useAppActions();
  const { escalateError, refreshUserAndResetNavigation } = useRootActions();

  const [{ state, view, message }, setProgress] = useState(atLanding);
  const newestAttempt = useRef(0);

  useEffect(
    () => () => {
      newestAttempt.current += 1;
    },
    [],
  );

  function beginAttempt(): IsCurrent {
    const number = newestAttempt.current + 1;
    newestAttempt.current = number;
    return () => number === newestAttempt.current;
  }

  function cancel() {
    beginAttempt();
    setProgress(atLanding);
  }

  function fail(error: unknown, next: Progress) {
    setProgress(next);
    const texts = error instanceof BankIdApiError && {
      translateHeader: 'TRANSLATION.SIGNUP.BANKID_ERRORS.TITLE' as const,
      ...getApiErrorTranslation(error),
    };
    escalateError(error, texts || undefined);
  }

  /** Runs one step. Returns undefined when the attempt is over: the step has failed, or the patient no longer waits for it. */
  async function step<T>(isCurrent: IsCurrent, work: Promise<T>, afterFailure: Progress): Promise<T | undefined> {
    try {
      const result = await work;
      return isCurrent() ? result : undefined;
    } catch (error) {
      if (isCurrent()) fail(error, afterFailure);
      return undefined;
    }
  }

  async function startOrder(isCurrent: IsCurrent, personalNumber?: string): Promise<Order | undefined> {
    const session = await step(isCurrent, bankIdInitSession(publicAuthApi, personalNumber), atLanding);
    return session && { ...session, startedAt: Date.now() };
  }

  /** Asks every three seconds until the patient has signed. */
  async function awaitSignIn(isCurrent: IsCurrent, order: Order, onSameDevice: boolean): Promise<SignInResult | undefined> {
    let retriesLeft = RETRIES;
    while (isCurrent()) {
      if (Date.now() - order.startedAt > TIME_LIMIT) {
        setProgress(atLanding);
        push(navigation, 'Error', {
          translateHeader: 'TRANSLATION.SIGNUP.BANKID_ERRORS.TITLE',
          translateMessage: 'TRANSLATION.SIGNUP.BANKID_ERRORS.TIMEOUT',
        });
        return undefined;
      }
      try {
        const answer = await bankIdSignIn(publicAuthApi, order.order_reference);
        if (!isCurrent()) return undefined;
        if (!('legacy_progress_status' in answer)) return answer;
        retriesLeft = RETRIES;
        const next = onSameDevice
          ? 'TRANSLATION.SIGNUP.BANKID_PROGRESS.WAIT'
          : getProgressStatusTranslationKey(answer.legacy_progress_status);
        setProgress(current => ({ ...current, message: next }));
      } catch (error) {
        if (!isCurrent()) return undefined;
        if (error instanceof BankIdApiError || !(error instanceof NetworkError && error.isTransient) || retriesLeft === 0) {
          throw error;
        }
        retriesLeft -= 1;
        escalateError(error, null);
      }
      await timeout(POLL_INTERVAL);
    }
    return undefined;
  }

  async function follow(isCurrent: IsCurrent, order: Order, onSameDevice: boolean) {
    setProgress({ state: BankIdLoginState.CHECKING_SESSION_PROGRESS, view: BankIdLoginView.PROCESSING });
    try {
      const signIn = await awaitSignIn(isCurrent, order, onSameDevice);
      if (!signIn) return;
      // The patient has signed. From here on the sign-in is finished even if the screen closes.
      const { api, user } = await authenticate(appConfig, signIn);
      await refreshUserAndResetNavigation(api, user);
      setProgress(current => ({ ...current, state: BankIdLoginState.LOGGED_IN }));
    } catch (error) {
      if (error instanceof UnsupportedUserError) {
        setProgress(atLanding);
        navigation.push('UnsupportedUser');
      } else {
        fail(error, atLanding);
      }
    }
  }

  /** Signs in with the BankID app on this device. Without the app, it asks for the personal number. */
  async function logIn() {
    const isCurrent = beginAttempt();
    setProgress({ state: BankIdLoginState.LOOKING_FOR_BANKID_APP, view: BankIdLoginView.LANDING });
    const hasApp = await step(isCurrent, canOpenUrl('bankid://'), atPersonalNumber);
    if (hasApp === false) setProgress(atPersonalNumber);
    if (!hasApp) return;

    setProgress({ state: BankIdLoginState.INITIALISING_SESSION, view: BankIdLoginView.LANDING });
    const order = await startOrder(isCurrent);
    if (!order) return;

    setProgress({ state: BankIdLoginState.LAUNCHING_BANKID_APP, view: BankIdLoginView.LANDING });
    const back = appConfig.auth.method === 'bankid' ? appConfig.auth.bankid_redirect_url : '';
    const address = `${APP_START_ADDRESS}?autostarttoken=${order.auto_start_token}&redirect=${back}`;
    const opened = await step(
      isCurrent,
      openUrl(address).then(() => true),
      atPersonalNumber,
    );
    if (opened) await follow(isCurrent, order, true);
  }

  /** Signs in with the BankID app on another device. */
  async function logInWithNumber(personalNumber: string) {
    const isCurrent = beginAttempt();
    setProgress({ state: BankIdLoginState.INITIALISING_SESSION_ON_OTHER_DEVICE, view: BankIdLoginView.PERSONAL_NUMBER });
    const order = await startOrder(isCurrent, personalNumber);
    if (order) await follow(isCurrent, order, false);
  }

  const loading = state !== BankIdLoginState.IDLE && state !== BankIdLoginState.LOGGED_IN;
  return { loading, view, message, logIn, logInWithNumber, cancel };
}
