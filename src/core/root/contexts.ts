import { createContext, useContext, type Context } from 'react';

import type { AppConfig } from '../config/appConfig';
import type { RemoteConfigValues } from '../config/remoteConfig';
import type { StatusPageData } from '../config/statusPage';
import type { NetworkConfig } from '../server/api';
import type { User } from '../user/user';
import type { AppActions } from './actions';
import type { VersionInformation } from './state';

/** A context with the name that its missing provider is reported by. */
export function namedContext<T>(displayName: string, value: T): Context<T> {
  const context = createContext(value);
  context.displayName = displayName;
  return context;
}

/** The context's value; a missing provider is a mistake of ours and fails at once, by name. */
export function useRequiredContext<T>(context: Context<T>): NonNullable<T> {
  const value = useContext(context);
  if (value === null || value === undefined) throw new Error(`Required context '${context.displayName}' is not provided`);
  return value;
}

export const StatusPageContext = namedContext<StatusPageData | null | undefined>('StatusPageContext', null);
export const RemoteConfigContext = namedContext<RemoteConfigValues | null>('RemoteConfigContext', null);
export const AppConfigContext = namedContext<AppConfig | null>('AppConfigContext', null);
export const AppActionsContext = namedContext<AppActions | null>('AppActionsContext', null);
export const NetworkConfigContext = namedContext<NetworkConfig | null>('NetworkConfigContext', null);
export const UserContext = namedContext<User | null>('UserContext', null);
export const VersionContext = namedContext<VersionInformation | undefined>('VersionContext', undefined);

export const useStatusPage = () => useContext(StatusPageContext);
export const useRemoteConfig = () => useRequiredContext(RemoteConfigContext);
export const useAppConfig = () => useRequiredContext(AppConfigContext);
export const useAppActions = () => useRequiredContext(AppActionsContext);
export const useVersionInformation = () => useContext(VersionContext);
