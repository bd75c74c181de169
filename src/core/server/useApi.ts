import { useMemo } from 'react';

import { useRootActions } from '../root/actions';
import { NetworkConfigContext, useAppConfig, useRequiredContext } from '../root/contexts';
import { configureApi, configureAuthApi } from './api';

/**
 * The way to the server for screens of a signed-in patient. The record stays the same until the sign-in or the market changes,
 * so effects that depend on `api` load again only then. Fails while signed out.
 */
export function useApi() {
  const networkConfig = useRequiredContext(NetworkConfigContext);
  const { escalateError } = useRootActions();
  const { auth_api_root } = useAppConfig();

  return useMemo(
    () => ({
      api: configureApi(networkConfig),
      authApi: configureAuthApi({ ...networkConfig, auth_api_root }),
      escalateError,
    }),
    [networkConfig, escalateError, auth_api_root],
  );
}
