import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { closable, page } from '@/design-system/layout/pageOptions';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { TrialIntro } from '@/payments/routes';

import { ConfirmationScreen } from './ConfirmationScreen';
import { ConfirmUniversalCoverage } from './ConfirmUniversalCoverage';
import { CoverageErrorScreen } from './CoverageErrorScreen';
import { CoverageIntroScreen } from './CoverageIntroScreen';
import type { CoverageStack } from './coverageStack';
import { EditPersonalInformationScreen } from './EditPersonalInformationScreen';
import { HealthPlanSelectionScreen } from './HealthPlanSelectionScreen';
import { TrialAddCardScreen } from './TrialAddCardScreen';
import { UniversalCoverageStarted } from './UniversalCoverageStarted';

const Stack = createNativeStackNavigator<CoverageStack>();

/** From a patient's health plan to what the treatment costs them: nothing, or a plan that they pay themselves. */
export default function CoverageNavigator({ route: flow }: NativeStackScreenProps<TopRoutes, 'Coverage'>) {
  return (
    <>
      <TransparentStatusBar />
      <Stack.Navigator initialRouteName="CoverageIntro" screenOptions={{ headerShown: false, animation: 'slide_from_bottom' }}>
        <Stack.Screen
          name="CoverageIntro"
          component={CoverageIntroScreen}
          options={page('TRANSLATION.ONBOARDING.CREATE_ACCOUNT.NAVIGATION.CHECK_MY_INSURANCE')}
        />
        <Stack.Screen name="HealthPlanSelection" component={HealthPlanSelectionScreen} />
        <Stack.Screen name="EditPersonalInformation" component={EditPersonalInformationScreen} options={closable} />
        <Stack.Screen name="Confirmation" component={ConfirmationScreen} options={{ gestureEnabled: false }} />
        <Stack.Screen name="CoverageError" component={CoverageErrorScreen} />
        <Stack.Screen name="ConfirmUniversalCoverage" component={ConfirmUniversalCoverage} />
        <Stack.Screen name="UniversalCoverageStarted" component={UniversalCoverageStarted} />
        <Stack.Screen name="TrialIntro">
          {({ navigation, route: { params } }) => (
            <TrialIntro healthPlan={params.healthPlan} onContinue={() => navigation.push('TrialAddCard', { activity: params.activity })} />
          )}
        </Stack.Screen>
        <Stack.Screen name="TrialAddCard" options={page('TRANSLATION.PAYMENT.TITLE', { back: true, close: false })}>
          {props => <TrialAddCardScreen {...props} flowKey={flow.key} />}
        </Stack.Screen>
      </Stack.Navigator>
    </>
  );
}
