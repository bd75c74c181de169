import type { StyleProp, ViewStyle } from 'react-native';

import type { Locale } from '@/localisation/locales';
import type { TranslationKey } from '@/localisation/textKeys';

import type { Market } from '../config/markets';
import type { Api, AuthenticationHeaders, PublicNetworkConfig } from '../server/api';
import type { UserUpdate } from '../user/requests';
import type { User } from '../user/user';
import { namedContext, useRequiredContext } from './contexts';

/** What every way of signing in ends with. */
export interface SignInResult {
  authHeaders: AuthenticationHeaders;
  refreshToken: string;
}

/** The ten operations that change the root state. */
export interface AppActions {
  /** These two fail when the words of the new language could not be fetched; trying again may help. */
  changeMarket(market: Market): Promise<void>;
  changeLocale(locale: Locale): Promise<void>;
  authenticate(network: PublicNetworkConfig, signIn: SignInResult, identify?: boolean): Promise<{ user: User; api: Api }>;
  logout(authApi?: Api, authHeaders?: AuthenticationHeaders): Promise<void>;
  reset(): void;
  authenticationLost(): void;
  fatalError(place: string, error: unknown): void;
  refreshUser(api: Api): Promise<User>;
  updateUserProperties(api: Api, patientId: number, body: UserUpdate): Promise<User>;
  upgradeRequired(): void;
}

/** Parameters of the "Error" dialog; every field of its own wins over the default texts. */
export interface ErrorDialogParams {
  translateHeader?: TranslationKey;
  translateMessage?: TranslationKey;
  header?: string;
  message?: string;
  actions?: { translateLabel: TranslationKey; onPress: () => void }[];
  onPressOk?: () => void;
  onClose?: () => void;
  analyticsParams?: Record<string, unknown>;
  buttonsStyle?: StyleProp<ViewStyle>;
}

export interface RootActions {
  /** Leads to the first page that suits the patient, whose record is read anew unless it has just come. */
  refreshUserAndResetNavigation(api: Api, justRead?: User): Promise<void>;
  /** Decides what a failure means for the whole app. With null it is only reported. */
  escalateError(error: unknown, params?: ErrorDialogParams | null): void;
}

export const RootActionsContext = namedContext<RootActions | null>('RootActionsContext', null);
export const useRootActions = () => useRequiredContext(RootActionsContext);
