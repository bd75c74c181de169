import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { HealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { Tag } from '@/core/health-questions/tag';
import { useHealthQuestionsProvider } from '@/core/health-questions/useHealthQuestionsProvider';
import { push } from '@/core/navigation/go';
import { PushServiceContext, usePushServiceProvider } from '@/core/push/pushService';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import PlaceholderWithLogoutScreen from '@/design-system/layout/PlaceholderWithLogoutScreen';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { HealthQuestionsLayout, HealthQuestionsScreen } from '@/health-questions/routes';
import { useTranslate } from '@/localisation/useTranslate';

import { firstStep } from './firstStep';
import type { OnboardingStack } from './onboardingStack';
import { useOnboarding } from './useOnboarding';
import { WelcomeToKorvanaScreen } from './WelcomeToKorvanaScreen';

const Stack = createNativeStackNavigator<OnboardingStack>();

/** A patient who leaves from the page that sends them to a doctor could not be treated here. */
function trackLogout(userId: number, lastQuestion: Tag | undefined) {
  if (lastQuestion !== Tag.RED_FLAG) return;
  analytics.identify(String(userId), { isRedFlag: true });
  analytics.track(AnalyticEvents.ONBOARDING.USER_DISQUALIFIED);
}

function HealthQuestions() {
  const { onHealthQuestionsAnswered } = useOnboarding();
  return <HealthQuestionsScreen onAnswered={onHealthQuestionsAnswered} />;
}

/**
 * The way from a new account to the first day of treatment. It stays on screen after the server has completed the onboarding; only its
 * last screen leads out of it.
 */
export default function OnboardingNavigator() {
  const navigation = useNavigation();
  const appConfig = useAppConfig();
  const user = useUser();
  const translate = useTranslate();
  const healthQuestions = useHealthQuestionsProvider();
  const pushService = usePushServiceProvider();

  const close = () => push(navigation, 'Logout', { onDidConfirm: () => trackLogout(user.id, healthQuestions.tag) });

  return (
    <HealthQuestionsContext value={healthQuestions}>
      <PushServiceContext value={pushService}>
        <TransparentStatusBar />
        <Stack.Navigator
          initialRouteName={firstStep(appConfig, user)}
          layout={props => <HealthQuestionsLayout {...props} questionRoutes={['HealthQuestions']} onClose={close} />}
          screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}
        >
          <Stack.Screen name="WelcomeToKorvana" component={WelcomeToKorvanaScreen} />
          <Stack.Screen name="ScreeningWelcome" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="HealthQuestions" component={HealthQuestions} />
          <Stack.Screen name="DropInCall" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="PhysioMatching" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="PhysioIntro" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="RegistrationComplete" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="PlanBuilding" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="PrimaryInsurance" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="SupportedFlow" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="ConfirmUnsupported" component={PlaceholderWithLogoutScreen} />
          <Stack.Screen name="ConfirmedUnsupported" component={PlaceholderWithLogoutScreen} />

          <Stack.Group screenOptions={props => ({ ...defaultStackScreenOptions(close)(props), headerShown: true, title: '' })}>
            <Stack.Screen name="InvitationScreen" component={PlaceholderWithLogoutScreen} />
            <Stack.Screen name="InvitationCodeScreen" component={PlaceholderWithLogoutScreen} />
            <Stack.Screen name="PayerSelection" component={PlaceholderWithLogoutScreen} />
            <Stack.Screen name="NHSScreen" component={PlaceholderWithLogoutScreen} />
            <Stack.Screen name="PhysioCall" component={PlaceholderWithLogoutScreen} />
            <Stack.Group screenOptions={{ title: translate('TRANSLATION.PRIMARY_CARE_GROUP.TITLE') }}>
              <Stack.Screen name="PrimaryCareGroup" component={PlaceholderWithLogoutScreen} options={{ headerLeft: () => null }} />
              <Stack.Screen name="SelectPrimaryCareGroupScreen" component={PlaceholderWithLogoutScreen} />
            </Stack.Group>
          </Stack.Group>
        </Stack.Navigator>
      </PushServiceContext>
    </HealthQuestionsContext>
  );
}
