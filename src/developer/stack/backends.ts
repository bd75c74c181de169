import type { StorageValue } from '@/core/storage/definitions';

export type DebugNetworkConfig = NonNullable<StorageValue<'DEBUG_NETWORK_CONFIG'>>;

const testDomain = 'sandbox.korvana.example';

/** One of the test environment's servers. */
export const sandboxConfig = (sandbox: string): DebugNetworkConfig => ({
  type: 'sandbox',
  sandbox,
  api_root: `https://web.${sandbox}.${testDomain}`,
  api_v2_root: `https://api.${sandbox}.${testDomain}`,
  auth_api_root: `https://auth.${sandbox}.${testDomain}`,
});

/** The server on the developer's own machine. */
export const localRoots = {
  api_root: 'http://localhost:3000',
  api_v2_root: 'http://localhost:3000',
  auth_api_root: 'http://localhost:4000',
};
