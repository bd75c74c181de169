import { useState } from 'react';

import { useGetStorageValue } from '@/core/storage/hooks';
import { removeStorageValue, setStorageValue } from '@/core/storage/storage';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { updates } from '@/platform/updates';

/** Lets the server take the app for another version. */
export function AppVersion() {
  const { data: stored = '' } = useGetStorageValue('DEBUG_APP_VERSION');
  const [version, setVersion] = useState(stored);
  const [followed, setFollowed] = useState(stored);
  if (followed !== stored) {
    setFollowed(stored);
    setVersion(stored);
  }

  async function force(isForced: boolean) {
    if (isForced && version) await setStorageValue('DEBUG_APP_VERSION', version);
    else await removeStorageValue('DEBUG_APP_VERSION');
    await updates.restart();
  }

  return (
    <>
      <BaseTextInput placeholder="Set app version" autoCapitalize="none" autoCorrect={false} value={version} onChangeText={setVersion} />
      <StandardToggleButton translatedLabel="Force app version" selected={Boolean(stored)} onSelectChanged={force} />
    </>
  );
}
