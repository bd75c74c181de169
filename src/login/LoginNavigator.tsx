import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';

import { WrappedError } from '@/core/errors';
import { useUniversalLink } from '@/core/links/useUniversalLink';
import { useAppConfig, UserContext } from '@/core/root/contexts';
import { reportError } from '@/core/telemetry/trace';
import { lazyScreen } from '@/design-system/layout/lazyScreen';

import { BankIdLandingScreen } from './BankIdLandingScreen';
import { EmailLandingScreen } from './EmailLandingScreen';
import type { LoginStack } from './loginStack';
import { UnsupportedUserScreen } from './UnsupportedUserScreen';
import { UsEmailLandingScreen } from './UsEmailLandingScreen';

export class UniversalLinkError extends WrappedError {
  constructor(message: string) {
    super('UniversalLinkError', message);
  }
}

const EmailScreen = lazyScreen(() => import('./EmailScreen'));

const Stack = createNativeStackNavigator<LoginStack>();
const landing = { animation: 'none' } as const;

/** The screens of a patient who is not signed in. Each market signs in either with e-mail and password or with BankID. */
export default function LoginNavigator() {
  const { auth, market } = useAppConfig();
  const signedIn = useContext(UserContext) !== null;

  // Signing in loads the settings of the patient's own market. They must not replace the screen that is still signing in.
  const [method, setMethod] = useState(auth.method);
  if (!signedIn && method !== auth.method) setMethod(auth.method);

  return (
    <Stack.Navigator
      // No modals: signing in replaces this whole stack, and on an iPhone a modal may outlast the stack that has presented it.
      screenOptions={{ headerShown: false, gestureEnabled: false, animation: Platform.OS === 'ios' ? 'slide_from_bottom' : 'default' }}
      layout={({ navigation, children }) => (
        <LoginLink method={method} openEmail={email => navigation.navigate('Email', email ? { email } : undefined)}>
          {children}
        </LoginLink>
      )}
    >
      {method === 'email' ? (
        <>
          <Stack.Screen name="EmailLanding" component={market === 'US' ? UsEmailLandingScreen : EmailLandingScreen} options={landing} />
          {/* A link with another address opens a form of its own. */}
          <Stack.Screen name="Email" component={EmailScreen} getId={({ params }) => params?.email} />
        </>
      ) : (
        <Stack.Screen name="BankIdLanding" component={BankIdLandingScreen} options={landing} />
      )}
      <Stack.Screen name="UnsupportedUser" component={UnsupportedUserScreen} />
    </Stack.Navigator>
  );
}

interface LoginLinkProps {
  method: 'email' | 'bankid';
  openEmail: (email?: string) => void;
  children: ReactNode;
}

/** Opens the e-mail sign-in when a link asks for it. */
function LoginLink({ method, openEmail, children }: LoginLinkProps) {
  const link = useUniversalLink('signIn');

  const follow = useEffectEvent(() => {
    if (!link) return;
    if (method === 'email') openEmail(link.params.email);
    else reportError(new UniversalLinkError(`wrong auth method '${method}' for link ${link.name}`));
  });
  useEffect(() => follow(), [link]);

  return children;
}
