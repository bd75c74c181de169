import type { StyleProp, ViewStyle } from 'react-native';

import { useAppConfig } from '@/core/root/contexts';
import { reportError } from '@/core/telemetry/trace';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { openUrl } from '@/design-system/links/linking';

import { ErrorMessageFormatted } from './ErrorMessageFormatted';

interface EmailInUseProps {
  visible: boolean;
  /** The address as it stands when the link is pressed. */
  emailNow: () => string;
  style?: StyleProp<ViewStyle>;
}

/** Says that there is an account with this address already. Where accounts have passwords, it offers to set a new one. */
export function EmailInUse({ visible, emailNow, style }: EmailInUseProps) {
  const { auth, locale } = useAppConfig();
  if (auth.method !== 'email') {
    return <ErrorMessage visible={visible} translateMessage="TRANSLATION.CREATE_ACCOUNT.ERROR_EMAIL_IN_USE" style={style} />;
  }

  function openResetPage(address: string) {
    const query = new URLSearchParams({ lang: locale.slice(0, 2), email: emailNow() }).toString();
    openUrl(`${address}?${query}`).catch((error: unknown) => reportError(error, 'warn'));
  }
  return (
    <ErrorMessageFormatted
      visible={visible}
      translate="TRANSLATION.CREATE_ACCOUNT.ERROR_EMAIL_IN_USE_RESET"
      onLinkPress={() => openResetPage(auth.password_reset_url)}
      style={style}
    />
  );
}
