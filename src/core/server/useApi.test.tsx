import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import type { AppConfig } from '../config/appConfig';
import { RootActionsContext } from '../root/actions';
import { AppConfigContext, NetworkConfigContext } from '../root/contexts';
import type { NetworkConfig } from './api';
import { useApi } from './useApi';

const rootActions = { escalateError: vi.fn(), refreshUserAndResetNavigation: vi.fn() };
const networkConfig = { api_root: 'https://a.test/web', authHeaders: { Authorization: 'JWT a' } } as NetworkConfig;
let network: NetworkConfig | null;
let authRoot: string;

const Root = ({ children }: PropsWithChildren) => (
  <AppConfigContext value={{ auth_api_root: authRoot } as AppConfig}>
    <NetworkConfigContext value={network}>
      <RootActionsContext value={rootActions}>{children}</RootActionsContext>
    </NetworkConfigContext>
  </AppConfigContext>
);

test('stays the same until the way to the server changes, so that screens load once', () => {
  network = networkConfig;
  authRoot = 'https://a.test/auth';
  const { result, rerender } = renderHook(useApi, { wrapper: Root });
  const first = result.current;
  rerender();
  expect(result.current).toBe(first);
  network = { ...networkConfig };
  rerender();
  expect(result.current.api).not.toBe(first.api);
});

test('fails by name while signed out', () => {
  network = null;
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(useApi, { wrapper: Root })).toThrow("Required context 'NetworkConfigContext' is not provided");
  vi.restoreAllMocks();
});
