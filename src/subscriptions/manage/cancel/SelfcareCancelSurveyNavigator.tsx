import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

import { CancelSurveyProvider, type CancelStack } from './cancelSurvey';
import { SelfcareCancelOffer } from './SelfcareCancelOffer';
import { SelfcareCancelOfferConfirm } from './SelfcareCancelOfferConfirm';
import { SelfcareCancelSurveyConfirm } from './SelfcareCancelSurveyConfirm';
import { SelfcareCancelSurveyIntro } from './SelfcareCancelSurveyIntro';
import { SelfcareCancelSurveySend } from './SelfcareCancelSurveySend';

const Stack = createNativeStackNavigator<CancelStack>();

/** Cancels a plan: asks whether the patient is sure, offers half the price, and asks for the reasons. */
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
