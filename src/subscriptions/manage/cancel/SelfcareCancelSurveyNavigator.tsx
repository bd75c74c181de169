import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

import { CancelSurveyProvider, type CancelStack } from './cancelSurvey';
import { SelfcareCancelOffer } from './SelfcareCancelOffer';
import { SelfcareCancelOfferConfirm } from './SelfcareCancelOfferConfirm';
import { SelfcareCancelSurveyConfirm } from './SelfcareCancelSurveyConfirm';
import { SelfcareCancelSurveyIntro } from './SelfcareCancelSurveyIntro';
import { SelfcareCancelSurveySend } from './SelfcareCancelSurveySend';

const Stack = createNativeStackNavigator<CancelStack>();

/** The end of a plan that is paid by card: are you sure, would half the price do, and why do you leave? */
export default function SelfcareCancelSurveyNavigator() {
  return (
    <CancelSurveyProvider>
      <TransparentStatusBar />
      <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        <Stack.Screen name="SelfcareCancelSurveyIntro" component={SelfcareCancelSurveyIntro} />
        <Stack.Screen name="SelfcareCancelOffer" component={SelfcareCancelOffer} />
        <Stack.Screen name="SelfcareCancelOfferConfirm" component={SelfcareCancelOfferConfirm} />
        <Stack.Screen name="SelfcareCancelSurveySend" component={SelfcareCancelSurveySend} />
        <Stack.Screen name="SelfcareCancelSurveyConfirm" component={SelfcareCancelSurveyConfirm} />
      </Stack.Navigator>
    </CancelSurveyProvider>
  );
}
