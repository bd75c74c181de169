import { useContext, useState } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the app's own buttons would swallow some of the failures
import { Button } from 'react-native';

import { useRootActions } from '@/core/root/actions';
import { NetworkConfigContext, useAppActions } from '@/core/root/contexts';
import { configureApi } from '@/core/server/api';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';

import { intentionallyGenerateError } from './intentionallyGenerateError';

/** Provokes the failure of a number. */
export function CrashIt() {
  const networkConfig = useContext(NetworkConfigContext);
  const { escalateError } = useRootActions();
  const { fatalError } = useAppActions();
  const [variant, setVariant] = useState('');

  function crash() {
    const api = networkConfig ? configureApi(networkConfig) : undefined;
    intentionallyGenerateError({ variant, escalateError, fatalError, api });
  }

  return (
    <>
      <BaseTextInput placeholder="Crash variant" autoCapitalize="none" autoCorrect={false} value={variant} onChangeText={setVariant} />
      <Button title="Crash it!" onPress={crash} />
    </>
  );
}
