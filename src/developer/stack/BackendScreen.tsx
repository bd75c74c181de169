import { useState } from 'react';

import { useAppConfig } from '@/core/root/contexts';
import { useGetStorageValue } from '@/core/storage/hooks';
import { removeStorageValue, setStorageValue } from '@/core/storage/storage';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Caption } from '@/design-system/typography/Caption';
import { H3 } from '@/design-system/typography/H3';

import { restartApp } from '../parts/restartApp';
import { useAttempt } from '../parts/useAttempt';
import { localRoots, sandboxConfig, type DebugNetworkConfig } from './backends';

const options = [
  { value: 'disabled', translatedLabel: 'Disabled' },
  { value: 'sandbox', translatedLabel: 'Sandbox' },
  { value: 'local', translatedLabel: 'Local' },
  { value: 'custom', translatedLabel: 'Custom' },
] as const;
const noRoots: DebugNetworkConfig = { api_root: '', api_v2_root: '', auth_api_root: '', type: 'sandbox', sandbox: '' };

/** Leads the app to another server. */
export function BackendScreen() {
  const { api_root } = useAppConfig();
  const { data: stored, isPending } = useGetStorageValue('DEBUG_NETWORK_CONFIG');
  return (
    <ScreenLayout>
      <H3 role="heading">Current settings</H3>
      <Caption>{api_root}</Caption>
      <VerticalSpace />
      {!isPending && <Customize stored={stored} />}
    </ScreenLayout>
  );
}

function Customize({ stored }: { stored: DebugNetworkConfig | undefined }) {
  const [config, setConfig] = useState(stored ?? noRoots);
  const [isDisabled, setDisabled] = useState(!stored);
  const attempt = useAttempt();
  const chosen = isDisabled ? 'disabled' : config.type;

  function choose(type: (typeof options)[number]['value']) {
    setDisabled(type === 'disabled');
    if (type === 'sandbox') setConfig(sandboxConfig(config.sandbox));
    if (type === 'local') setConfig({ ...config, ...localRoots, type });
    if (type === 'custom') setConfig({ ...config, type });
  }

  async function apply() {
    // First of all: the sign-in is for the present server, and no other may ever see it.
    await removeStorageValue('AUTHENTICATION_HEADERS');
    await removeStorageValue('REFRESH_TOKEN');
    if (isDisabled) await removeStorageValue('DEBUG_NETWORK_CONFIG');
    else await setStorageValue('DEBUG_NETWORK_CONFIG', config);
    await restartApp();
  }

  const plain = { autoCapitalize: 'none', autoCorrect: false } as const;
  return (
    <>
      <H3 role="heading">Customize URLs</H3>
      <StandardRadioGroup
        aria-label="Customize URLs"
        options={options}
        flexRow={false}
        style={{ flexGrow: 0 }}
        selected={options.find(({ value }) => value === chosen)}
        onSelected={({ value }) => choose(value)}
      />
      {chosen === 'sandbox' && (
        <>
          <StandardTextInput
            {...plain}
            label="Name of sandbox"
            value={config.sandbox}
            onChangeText={name => setConfig(sandboxConfig(name))}
          />
          <Caption>{config.api_root}</Caption>
        </>
      )}
      {chosen === 'custom' && (
        <StandardTextInput {...plain} label="Rails" value={config.api_root} onChangeText={api_root => setConfig({ ...config, api_root })} />
      )}
      <VerticalSpace />
      <StandardButton onPress={() => attempt(apply)}>Apply</StandardButton>
    </>
  );
}
