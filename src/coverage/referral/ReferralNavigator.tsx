import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { AnalyticScreens } from '@/core/telemetry/analytics';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import type { Options } from '@/design-system/layout/pageOptions';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';

import { ReferralCallDoctorInfoConfirmScreen } from './ReferralCallDoctorInfoConfirmScreen';
import { ReferralCallDoctorInfoScreen } from './ReferralCallDoctorInfoScreen';
import { ReferralCallDoctorVerifyScreen } from './ReferralCallDoctorVerifyScreen';
import { ReferralCallIntroScreen } from './ReferralCallIntroScreen';
import { ReferralCallManualScreen } from './ReferralCallManualScreen';
import { ReferralCallSupportScreen } from './ReferralCallSupportScreen';
import { ReferralContext, type ReferralStack } from './referralContext';
import { useReferralContextProvider } from './useReferralContextProvider';

const Stack = createNativeStackNavigator<ReferralStack>();

const tracked = (trackScreen: string, options?: Options): Options => ({ ...options, trackScreen });
const without = () => null;
/** A header that looks like a part of the page. */
const bare: Options = { title: '', headerStyle: { backgroundColor: blue._5 }, headerRight: without };

/** The treatment needs a doctor's referral: the patient names the doctor, or asks for it themselves. */
export default function ReferralNavigator() {
  const translate = useTranslate();
  const context = useReferralContextProvider();
  const doctor = translate('TRANSLATION.REFERRAL.PCP_NAVBAR_TITLE');
  const { INTRO, DOCTOR_VERIFY_INFO, DOCTOR_INFO, DOCTOR_INFO_CONFIRM, MANUAL, SUPPORT } = AnalyticScreens.REFERRAL;

  return (
    <ReferralContext value={context}>
      <TransparentStatusBar />
      <Stack.Navigator initialRouteName="_intro" screenOptions={defaultStackScreenOptions(context.onClose)}>
        <Stack.Screen
          name="_intro"
          component={ReferralCallIntroScreen}
          options={tracked(INTRO, { title: translate('TRANSLATION.REFERRAL.INTRO_NAVBAR_TITLE'), headerTitleAlign: 'left' })}
        />
        <Stack.Screen
          name="_doctor_verify"
          component={ReferralCallDoctorVerifyScreen}
          options={tracked(DOCTOR_VERIFY_INFO, { title: doctor })}
        />
        <Stack.Screen name="_doctor_info" component={ReferralCallDoctorInfoScreen} options={tracked(DOCTOR_INFO, { title: doctor })} />
        <Stack.Screen
          name="_doctor_info_confirm"
          component={ReferralCallDoctorInfoConfirmScreen}
          options={tracked(DOCTOR_INFO_CONFIRM, { ...bare, headerLeft: without })}
        />
        <Stack.Screen name="_manual" component={ReferralCallManualScreen} options={tracked(MANUAL, bare)} />
        <Stack.Screen
          name="_support"
          component={ReferralCallSupportScreen}
          options={tracked(SUPPORT, { title: translate('TRANSLATION.REFERRAL.CONTACT_SUPPORT'), headerRight: without })}
        />
      </Stack.Navigator>
    </ReferralContext>
  );
}
