import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { RootRoutes } from '@/core/navigation/routes';
import { NetworkConfigContext, useAppActions, useRequiredContext } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { red } from '@/design-system/tokens/colors';

/** Asks whether to log out, and does it. */
export default function LogoutModal({ route }: NativeStackScreenProps<RootRoutes, 'Logout'>) {
  const { authApi, escalateError } = useApi();
  const { authHeaders } = useRequiredContext(NetworkConfigContext);
  const { logout } = useAppActions();

  async function confirm() {
    route.params?.onDidConfirm?.();
    try {
      await logout(authApi, authHeaders);
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <GenericDialog
      modalTestId="logoutModal"
      headerColor={red._10}
      iconCenter={<ExclamationIcon />}
      translateHeader="TRANSLATION.ONBOARDING.LOGOUT_DIALOG.TITLE"
      buttons={[
        { translateLabel: 'TRANSLATION.ONBOARDING.LOGOUT_DIALOG.DENY' },
        // The dialog closes at once and does not wait for the server.
        { translateLabel: 'TRANSLATION.ONBOARDING.LOGOUT_DIALOG.CONFIRM', onPress: () => void confirm() },
      ]}
    />
  );
}
