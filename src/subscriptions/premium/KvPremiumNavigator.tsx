import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useKvPremiumContext } from '@/core/subscriptions/kvPremiumContext';
import { BackButton } from '@/design-system/buttons/BackButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { HeaderTitle } from '@/design-system/layout/HeaderTitle';
import { header, type Options } from '@/design-system/layout/pageOptions';
import { dark_blue } from '@/design-system/tokens/colors';
import { HealthQuestionsLayout } from '@/health-questions/routes';

import { ExploreHealthQuestionsScreen, HeadsUpHealthQuestionsScreen, TSHealthQuestionsScreen } from '../switch/healthQuestionSteps';
import { KvPremiumChooseTreatmentScreen } from '../switch/KvPremiumChooseTreatmentScreen';
import { CloseFlowContext } from './closeFlow';
import { GuidedCareAboutScreen } from './GuidedCareAboutScreen';
import { GuidedCareSuccess } from './GuidedCareSuccess';
import { KvPremiumChoosePremiumType } from './KvPremiumChoosePremiumType';
import { KvPremiumPromoCodeScreen } from './KvPremiumPromoCodeScreen';
import { PremiumBillingPeriodScreen } from './PremiumBillingPeriodScreen';
import { PremiumCheckoutScreen } from './PremiumCheckoutScreen';
import type { PremiumStack } from './premiumStack';
import { PremiumStartedScreen } from './PremiumStartedScreen';
import { SelfCareAboutScreen } from './SelfCareAboutScreen';

const Stack = createNativeStackNavigator<PremiumStack>();

const questionRoutes: (keyof PremiumStack)[] = ['HeadsUpHealthQuestions', 'ExploreHealthQuestions', 'TSHealthQuestions'];

const title = <HeaderTitle translate="TRANSLATION.KV_PREMIUM.ACTIVITY.HEADER" color={dark_blue._100} />;

/**
 * The purchase of a plan, and the change of treatment that may need one. No screen is loaded on its own: without a connection, those that
 * follow a payment could not open.
 */
export default function KvPremiumNavigator() {
  const close = usePopOwnRoute();
  const { setHealthReportSubmitted } = useKvPremiumContext();
  // Answers from an earlier visit must not change the plan that is bought now.
  useEffect(() => setHealthReportSubmitted(false), [setHealthReportSubmitted]);

  const bar = (options: Options = {}, goBack?: () => void): Options => ({
    ...header({}),
    headerLeft: () => goBack && <BackButton onPress={goBack} />,
    headerRight: () => <CloseButton testID="closePremium" onPress={close} />,
    ...options,
  });
  const withTitle: Options = { headerTitle: () => title };

  return (
    <CloseFlowContext value={close}>
      <Stack.Navigator
        layout={props => (
          <HealthQuestionsLayout
            {...props}
            questionRoutes={questionRoutes}
            onClose={() => (props.state.index > 0 ? props.navigation.dispatch(StackActions.popToTop()) : close())}
          />
        )}
        screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}
      >
        <Stack.Screen
          name="SelfCareAboutScreen"
          component={SelfCareAboutScreen}
          initialParams={{ isHeadsupActivity: true }}
          options={bar(withTitle)}
        />
        <Stack.Screen name="GuidedCareAbout" component={GuidedCareAboutScreen} options={bar()} />
        <Stack.Group screenOptions={({ navigation }) => bar({}, () => navigation.goBack())}>
          <Stack.Screen name="KvPremiumChooseTreatment" component={KvPremiumChooseTreatmentScreen} options={withTitle} />
          <Stack.Screen name="KvPremiumChoosePremiumType" component={KvPremiumChoosePremiumType} />
          <Stack.Screen name="PremiumBillingPeriod" component={PremiumBillingPeriodScreen} />
          <Stack.Screen name="PremiumCheckout" component={PremiumCheckoutScreen} />
        </Stack.Group>

        <Stack.Screen name="HeadsUpHealthQuestions" component={HeadsUpHealthQuestionsScreen} />
        <Stack.Screen name="ExploreHealthQuestions" component={ExploreHealthQuestionsScreen} />
        <Stack.Screen name="TSHealthQuestions" component={TSHealthQuestionsScreen} />
        <Stack.Screen name="KvPremiumPromoCode" component={KvPremiumPromoCodeScreen} options={{ animation: 'slide_from_bottom' }} />
        <Stack.Screen name="PremiumStarted" component={PremiumStartedScreen} />
        <Stack.Screen name="GuidedCareSuccess" component={GuidedCareSuccess} />
      </Stack.Navigator>
    </CloseFlowContext>
  );
}
