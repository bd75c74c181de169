import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import { AssertionError } from '@/core/errors';
import type { TopRoutes } from '@/core/navigation/routes';
import { reportError } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

import { AttestationConsentWithoutProvider } from './AttestationConsentWithoutProvider';
import { AttestationConsentWithProvider } from './AttestationConsentWithProvider';
import type { AttestationStack } from './attestationContext';
import { AttestationContextProvider } from './AttestationContextProvider';
import { AttestationIntro } from './AttestationIntro';
import { AttestationProviderInfo } from './AttestationProviderInfo';
import { AttestationUnderCareQuestion } from './AttestationUnderCareQuestion';
import { attestationActivityConfigurations } from './configurations';

const Stack = createNativeStackNavigator<AttestationStack>();

/** What some US states want to know before physical therapy may start without a referral. */
export default function AttestationNavigator({ route }: NativeStackScreenProps<TopRoutes, 'Attestation'>) {
  const state = useUser().patient_profile.us_state?.code ?? '';
  const activityConfiguration = attestationActivityConfigurations[state];
  const onDone = usePopOwnRoute();
  const translate = useTranslate();

  const giveUp = useEffectEvent(() => {
    reportError(new AssertionError(`No attestation for the state '${state}'`), 'warn');
    onDone();
  });
  useEffect(() => {
    if (!activityConfiguration) giveUp();
  }, [activityConfiguration]);
  if (!activityConfiguration) return null;

  const shared = defaultStackScreenOptions(onDone);
  return (
    <AttestationContextProvider
      activity={route.params.activity}
      activityConfiguration={activityConfiguration}
      routeKey={route.key}
      onDone={onDone}
    >
      <TransparentStatusBar />
      <Stack.Navigator
        initialRouteName="Intro"
        screenOptions={props => ({
          ...shared(props),
          title: translate('TRANSLATION.ATTESTATION.ACTIVITY_HEADING'),
          headerTitle: ({ children }) => <H3 aria-level={1}>{children}</H3>,
          headerShadowVisible: true,
        })}
      >
        <Stack.Screen name="Intro" component={AttestationIntro} options={{ headerTitleAlign: 'left', headerLeft: () => null }} />
        <Stack.Screen name="UnderCareQuestion" component={AttestationUnderCareQuestion} />
        <Stack.Screen name="ProviderInfo" component={AttestationProviderInfo} />
        <Stack.Screen name="ConsentWithoutProvider" component={AttestationConsentWithoutProvider} />
        <Stack.Screen name="ConsentWithProvider" component={AttestationConsentWithProvider} />
      </Stack.Navigator>
    </AttestationContextProvider>
  );
}
