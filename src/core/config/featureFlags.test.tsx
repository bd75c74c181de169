import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { RemoteConfigContext } from '../root/contexts';
import { getStorageValue } from '../storage/storage';
import { isEnabledInMarket, useFeatureFlags } from './featureFlags';
import type { RemoteConfigValues } from './remoteConfig';

afterEach(() => vi.unstubAllGlobals());

function openFlags(remote: RemoteConfigValues) {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <RemoteConfigContext value={remote}>{children}</RemoteConfigContext>
    </QueryClientProvider>
  );
  return renderHook(useFeatureFlags, { wrapper }).result;
}

test('a flag holds its default, the remote value over it, or nothing when that is unreadable', () => {
  const badJson = vi.spyOn(console, 'error').mockImplementation(() => {});
  const flags = openFlags({
    feature_flag_weekly_summary_share: 'TRUE',
    feature_flag_store_enabled: '{"SE": true}',
    feature_flag_custom_treatment_enabled: '{',
  });
  const values = flags.current.featureFlagKeys.map(([flag]) => flags.current.getFeatureFlag(flag));
  expect(values).toEqual([false, undefined, undefined, null, { SE: true }, undefined]);
  expect(isEnabledInMarket(flags.current.getFeatureFlag('store_enabled'), 'SE')).toBe(true);
  expect(isEnabledInMarket('SE', 'SE')).toBe(false);
  expect(badJson).toHaveBeenCalledWith('Bad json feature flag', '{', expect.anything());
  badJson.mockRestore();
});

test('quick overrides all persist, and removing one brings the remote value back', async () => {
  vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true' });
  const flags = openFlags({ feature_flag_auto_open_get_started: 'true' });
  act(() => {
    flags.current.setFeatureFlag('auto_open_get_started', false);
    flags.current.setFeatureFlag('weekly_summary_share', 'yes');
  });
  await waitFor(() => expect(flags.current.getFeatureFlag('weekly_summary_share')).toBe('yes'));
  expect(flags.current.getFeatureFlag('auto_open_get_started')).toBe(false);

  act(() => flags.current.setFeatureFlag('auto_open_get_started', undefined));
  await waitFor(() => expect(flags.current.getFeatureFlag('auto_open_get_started')).toBe(true));
  expect(await getStorageValue('feature_flags')).toEqual({ weekly_summary_share: 'yes' });

  vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true', PRODUCTION: 'true' });
  act(() => flags.current.setFeatureFlag('auto_open_get_started', false)); // it is drawn again
  await waitFor(() => expect(flags.current.getFeatureFlag('weekly_summary_share')).toBe(false));
  expect(flags.current.getFeatureFlag('auto_open_get_started')).toBe(true);
});
