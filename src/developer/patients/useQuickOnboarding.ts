import { CommonActions, NavigationContainerRefContext } from '@react-navigation/native';
import { useContext } from 'react';

import { updatePrimaryInsurance } from '@/core/insurance/insurers';
import {
  assignTherapist,
  patientOnboarding1,
  patientOnboarding2,
  patientOnboardingComplete,
  patientOnboardingSuggestKickoffAppointment,
} from '@/core/onboarding/requests';
import type { SignInResult } from '@/core/root/actions';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { configureApi, type Api } from '@/core/server/api';
import { signUpAndSignIn, usePublicAuthApi } from '@/core/session/signUp';
import { activateSubscriptionPlan } from '@/core/subscriptions/usPlan';
import { addProviderGroupIntoUser } from '@/core/user/providerGroups';
import { fetchUser } from '@/core/user/requests';
import { OSTREL_PAYER_NUMBER } from '@/core/user/rules';

import { dummyAnswers } from './dummyAnswers';
import type { Coverage, DummyPatient, StopAt } from './dummyPatient';
import { completeCurrentWeek, dischargeToPreSelfcare, dischargeToSelfcare, setFeatureflag } from './testSupport';

const trialPlan = 5;
const providerGroup = 1;
const insurers: Partial<Record<Coverage, number>> = { full: 1, partial: 2, medicare: 362 };

/** Where the onboarding goes on by hand. */
const screens = { 'insurance-screen': 'PrimaryInsurance', 'drop-in-call': 'DropInCall', 'pt-screen': 'PhysioIntro' } as const;

/** Makes a patient and leads them through the onboarding with the calls of the real one, each waiting for the one before. */
export function useQuickOnboarding() {
  const appConfig = useAppConfig();
  const { market, locale } = appConfig;
  const publicAuthApi = usePublicAuthApi();
  const { authenticate } = useAppActions();
  const container = useContext(NavigationContainerRefContext);

  async function createUser({ email, password, firstName, coverage, isInCustomTreatment }: DummyPatient) {
    const signIn = await signUpAndSignIn(publicAuthApi, email, password, market);
    const api = configureApi({ ...appConfig, authHeaders: signIn.authHeaders });
    const { id } = await fetchUser(api);
    if (isInCustomTreatment) await setFeatureflag(api, id, 'CUSTOM_TREATMENT_FORCED');
    await patientOnboarding1(api, market, locale, {
      email,
      first_name: firstName,
      last_name: 'Lastname',
      phone_number: '0',
      zip_code: zipCode(coverage),
      npo_consent: true,
      physiotherapist_invitation_confirmation: true,
    });
    return { userId: id, userApi: api, signIn };
  }

  function zipCode(coverage: Coverage) {
    if (market === 'UK') return 'SW1A 1AA';
    if (market !== 'US') return undefined;
    return coverage === 'provider-group' ? '70726' : '90210';
  }

  async function cover(api: Api, id: number, coverage: Coverage) {
    const insurer = insurers[coverage];
    if (coverage === 'trial') await activateSubscriptionPlan(api, id, trialPlan);
    if (insurer) await updatePrimaryInsurance(api, id, insurer);
    if (coverage === 'provider-group') await addProviderGroupIntoUser(api, id, providerGroup);
    await patientOnboarding2(api, market, locale, { primary_insurance_id: insurer });
  }

  /** Signs the new patient in, in place of whoever was signed in until now, and starts the app afresh. */
  async function open(signIn: SignInResult, stopAt: StopAt) {
    await authenticate(appConfig, signIn);
    const params = stopAt === 'full' ? undefined : { screen: 'Onboarding', params: { screen: screens[stopAt] } };
    container?.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Main', params }] }));
  }

  return async (patient: DummyPatient) => {
    const { joint, coverage, selfcare, stopAt, hasOstrelPayer } = patient;
    const { userId, userApi, signIn } = await createUser(patient);
    await patientOnboarding2(userApi, market, locale, {
      ...dummyAnswers(joint, appConfig),
      free_text_medical_information: `Quick onboarding of ${joint} patient`,
      ...(market === 'SE' && hasOstrelPayer && { payer_id: OSTREL_PAYER_NUMBER }),
    });
    if (stopAt === 'insurance-screen') return open(signIn, stopAt);

    if (market === 'US') await cover(userApi, userId, coverage);
    if (stopAt !== 'full') return open(signIn, stopAt);

    await assignTherapist(userApi, userId);
    await patientOnboardingComplete(userApi);
    await patientOnboardingSuggestKickoffAppointment(userApi, null);
    if (selfcare !== 'default') {
      await completeCurrentWeek(userApi);
      await (selfcare === 'discharged' ? dischargeToSelfcare : dischargeToPreSelfcare)(userApi, userId);
    }
    return open(signIn, stopAt);
  };
}
