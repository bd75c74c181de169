import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';

import { CallPreparationGuidelines } from '@/care-team/routes';
import { clearAnswers } from '@/core/health-questions/answers';
import { HealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { Tag } from '@/core/health-questions/tag';
import { useHealthQuestionsProvider } from '@/core/health-questions/useHealthQuestionsProvider';
import { push } from '@/core/navigation/go';
import { PushServiceContext, usePushServiceProvider } from '@/core/push/pushService';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { hasUserCompletedOnboarding } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { openAfterSending } from '@/core/useStaysWhileSending';
import { insurerSteps } from '@/coverage/routes';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { HealthQuestionsLayout, HealthQuestionsScreen } from '@/health-questions/routes';
import { useTranslate } from '@/localisation/useTranslate';

import { firstStep } from './firstStep';
import type { OnboardingStack } from './onboardingStack';
import { finishesHere, useOnboarding } from './useOnboarding';

const WelcomeToKorvanaScreen = lazyScreen(() => import('./WelcomeToKorvanaScreen'));
const WelcomeToKorvanaUSScreen = lazyScreen(() => import('./WelcomeToKorvanaUSScreen'));
const ScreeningWelcomeScreen = lazyScreen(() => import('./ScreeningWelcomeScreen'));
const DropInCallScreen = lazyScreen(() => import('./drop-in-call/DropInCallScreen'));
const PhysioMatchingScreen = lazyScreen(() => import('./PhysioMatchingScreen'));
const PhysioIntroScreen = lazyScreen(() => import('./PhysioIntroScreen'));
const PhysioCallScreen = lazyScreen(() => import('./PhysioCallScreen'));
const RegistrationCompleteScreen = lazyScreen(() => import('./RegistrationCompleteScreen'));
const PlanBuildingScreen = lazyScreen(() => import('./PlanBuildingScreen'));
const InvitationScreen = lazyScreen(() => import('./InvitationScreen'));
const InvitationCodeScreen = lazyScreen(() => import('./InvitationCodeScreen'));
const PayerSelectionScreen = lazyScreen(() => import('./PayerSelectionScreen'));
const NHSScreen = lazyScreen(() => import('./NHSScreen'));

const Stack = createNativeStackNavigator<OnboardingStack>();

/** Reports patients who could not be treated: they sign out on the page that sends them to a doctor. */
function trackLogout(userId: number, lastQuestion: Tag | undefined) {
  if (lastQuestion !== Tag.RED_FLAG) return;
  analytics.identify(String(userId), { isRedFlag: true });
  analytics.track(AnalyticEvents.ONBOARDING.USER_DISQUALIFIED);
}

function HealthQuestions() {
  const { onHealthQuestionsAnswered } = useOnboarding();
  return <HealthQuestionsScreen onAnswered={onHealthQuestionsAnswered} />;
}

function CallPreparation({ navigation, route }: NativeStackScreenProps<OnboardingStack, 'CallPreparationGuidelinesOnboarding'>) {
  return <CallPreparationGuidelines callType={route.params.callType} onFinish={() => navigation.push('PlanBuilding')} />;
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

  // If the onboarding was completed on another device, the app opens as soon as nothing covers this stack.
  const isFocused = useIsFocused();
  const isCompleted = hasUserCompletedOnboarding(user);
  const [wasCompleted] = useState(isCompleted); // only for developers, who open single steps
  const openApp = useEffectEvent(() => {
    if (wasCompleted || finishesHere(user) || !navigation.isFocused()) return;
    clearAnswers();
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Main' }] }));
  });
  useEffect(() => {
    if (isCompleted && isFocused) openAfterSending(() => openApp());
  }, [isCompleted, isFocused]);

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
          <Stack.Screen name="WelcomeToKorvana" component={appConfig.market === 'US' ? WelcomeToKorvanaUSScreen : WelcomeToKorvanaScreen} />
          <Stack.Screen name="ScreeningWelcome" component={ScreeningWelcomeScreen} />
          <Stack.Screen name="HealthQuestions" component={HealthQuestions} />
          <Stack.Screen name="DropInCall" component={DropInCallScreen} />
          <Stack.Screen name="CallPreparationGuidelinesOnboarding" component={CallPreparation} />
          <Stack.Screen name="PhysioMatching" component={PhysioMatchingScreen} />
          <Stack.Screen name="PhysioIntro" component={PhysioIntroScreen} />
          <Stack.Screen name="RegistrationComplete" component={RegistrationCompleteScreen} />
          <Stack.Screen name="PlanBuilding" component={PlanBuildingScreen} />
          <Stack.Screen name="PrimaryInsurance" component={insurerSteps.PrimaryInsurance} />
          <Stack.Screen name="SupportedFlow" component={insurerSteps.SupportedFlow} />
          <Stack.Screen name="ConfirmUnsupported" component={insurerSteps.ConfirmUnsupported} />
          <Stack.Screen name="ConfirmedUnsupported" component={insurerSteps.ConfirmedUnsupported} />

          <Stack.Group screenOptions={props => ({ ...defaultStackScreenOptions(close)(props), headerShown: true, title: '' })}>
            <Stack.Screen name="InvitationScreen" component={InvitationScreen} />
            <Stack.Screen name="InvitationCodeScreen" component={InvitationCodeScreen} />
            <Stack.Screen name="PayerSelection" component={PayerSelectionScreen} />
            <Stack.Screen name="NHSScreen" component={NHSScreen} />
            <Stack.Screen name="PhysioCall" component={PhysioCallScreen} />
            <Stack.Group screenOptions={{ title: translate('TRANSLATION.PRIMARY_CARE_GROUP.TITLE') }}>
              <Stack.Screen name="PrimaryCareGroup" component={insurerSteps.PrimaryCareGroup} options={{ headerLeft: () => null }} />
              <Stack.Screen name="SelectPrimaryCareGroupScreen" component={insurerSteps.SelectPrimaryCareGroupScreen} />
            </Stack.Group>
          </Stack.Group>
        </Stack.Navigator>
      </PushServiceContext>
    </HealthQuestionsContext>
  );
}
