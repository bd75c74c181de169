import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import { useAppActions } from '@/core/root/contexts';
import { UnauthorizedError } from '@/core/server/errors';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';

import { closeAccount } from './requests';

/** Closes the account as soon as it opens. */
export function CloseAccountScreen() {
  const navigation = useNavigation();
  const { id } = useUser();
  const { api, escalateError } = useApi();
  const { reset } = useAppActions();
  const leave = usePopOwnRoute();
  const [failed, setFailed] = useState(false);

  function tell(error: unknown) {
    // The account was closed before, and the answer lost.
    if (error instanceof UnauthorizedError) return escalateError(error);
    setFailed(true);
    push(navigation, 'Error', {
      translateHeader: 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER',
      translateMessage: 'TRANSLATION.ERROR_MESSAGES.DEFAULT',
      onClose: leave,
    });
  }
  const close = useEffectEvent(() => closeAccount(api, id).then(reset, tell));

  useEffect(() => void close(), []);

  if (failed) return null; // the dialog above leads back
  return (
    <View style={styles.page}>
      <ActivityIndicator size="large" />
      <Body translate="TRANSLATION.PLEASE_WAIT" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingScale.md },
});
