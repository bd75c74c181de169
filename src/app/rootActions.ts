import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';
import { useMemo } from 'react';

import { AsyncError, isTransient, WrappedError } from '@/core/errors';
import { push } from '@/core/navigation/go';
import type { RootRoutes } from '@/core/navigation/routes';
import type { AppActions, ErrorDialogParams, RootActions } from '@/core/root/actions';
import { useAppActions } from '@/core/root/contexts';
import { RequestError, UnauthorizedError, UpgradeRequiredError } from '@/core/server/errors';
import analytics from '@/core/telemetry/analytics';
import { redact } from '@/core/telemetry/redact';
import { safeJSONStringify } from '@/core/telemetry/safeJSONStringify';
import { reportError } from '@/core/telemetry/trace';
import { hasUserCompletedSignup } from '@/core/user/rules';
import type { User } from '@/core/user/user';

import { useEscalatedQueries } from './queryCache';

export class TransientAsyncError extends WrappedError {
  constructor(error: unknown) {
    super('TransientAsyncError', String(error), error);
  }
}

export class UnhandledAsyncError extends WrappedError {
  constructor(error: unknown) {
    super('UnhandledAsyncError', String(error), error);
  }
}

const offlineTexts: ErrorDialogParams = {
  translateHeader: 'TRANSLATION.OFFLINE.GENERIC_HEADER',
  translateMessage: 'TRANSLATION.OFFLINE.GENERIC_MESSAGE',
};
const defaultTexts: ErrorDialogParams = {
  translateHeader: 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER',
  translateMessage: 'TRANSLATION.ERROR_MESSAGES.DEFAULT',
};

/** The first route that suits the user. */
export function getInitialRootRoute(user: User | null): keyof Pick<RootRoutes, 'Login' | 'Main' | 'Signup'> {
  if (!user) return 'Login';
  return hasUserCompletedSignup(user) ? 'Main' : 'Signup';
}

export type RootNavigation = Pick<NavigationContainerRef<RootRoutes>, 'dispatch'>;

export function createRootActions(navigation: RootNavigation, appActions: AppActions): RootActions {
  function showError(error: unknown, texts: ErrorDialogParams, params: ErrorDialogParams | null | undefined) {
    if (params === null) return;
    const analyticsParams = { error: safeJSONStringify(redact(error)), ...params?.analyticsParams };
    push(navigation, 'Error', { ...texts, ...params, analyticsParams });
  }

  return {
    async refreshUserAndResetNavigation(api, justRead) {
      const user = justRead ?? (await appActions.refreshUser(api));
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: getInitialRootRoute(user) }] }));
    },

    escalateError(error, params) {
      if (error instanceof UpgradeRequiredError) {
        appActions.upgradeRequired();
      } else if (error instanceof UnauthorizedError) {
        analytics.trackAppError(error, 'Unauthorized');
        appActions.authenticationLost();
      } else if (isTransient(error)) {
        reportError(new TransientAsyncError(error), 'warn');
        showError(error, error instanceof RequestError ? offlineTexts : defaultTexts, params);
      } else if (error instanceof AsyncError || params === null) {
        reportError(new UnhandledAsyncError(error), 'error');
        analytics.trackAppError(error, 'Generic');
        showError(error, defaultTexts, params === null ? null : undefined); // the caller's texts are not about this failure
      } else {
        appActions.fatalError('RootNavigator.escalateError', error);
        analytics.trackAppError(error, 'Fatal');
      }
    },
  };
}

export function useRootActionsProvider(navigation: RootNavigation): RootActions {
  const appActions = useAppActions();
  const rootActions = useMemo(() => createRootActions(navigation, appActions), [navigation, appActions]);
  useEscalatedQueries(rootActions.escalateError);
  return rootActions;
}
