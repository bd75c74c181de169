import { useNavigation } from '@react-navigation/native';

import { clearAnswers, getAnswer } from '@/core/health-questions/answers';
import type { HealthQuestionAnswers } from '@/core/health-questions/formatAnswers';
import { Tag } from '@/core/health-questions/tag';
import {
  assignTherapist,
  patientOnboarding2,
  patientOnboardingComplete,
  patientOnboardingSetAdjustIds,
  patientOnboardingSuggestKickoffAppointment,
} from '@/core/onboarding/requests';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { isProviderGroupClinicSelected, PANDRIK_PAYER_NUMBER } from '@/core/user/rules';
import type { User } from '@/core/user/user';
import { useUser } from '@/core/user/useUser';

import type { OnboardingNavigation } from './onboardingStack';
import { getNextRoute } from './queries';

interface Ending {
  /** When the patient would like the first call, in their own words. */
  suggestion?: string | null;
  /** Whether there is to be a first call at all. */
  suggestKickoff?: boolean;
  answers?: HealthQuestionAnswers;
}

const jointsWithoutCall = ['lower_back', 'hand', 'shoulder', 'neck'];

/** Patients of this payer get no first call for these joints, but their plan at once. */
const skipsCall = ({ payer }: User) =>
  payer?.id === PANDRIK_PAYER_NUMBER && jointsWithoutCall.includes(String(getAnswer(Tag.SEEK_HELP_FOR)));

/** The patient who completes the onboarding on this device. They still see its last screens, and are not taken into the app at once. */
let finisher: number | undefined;
export const finishesHere = ({ id }: User) => id === finisher;

/** What the onboarding sends to the server, and where it leads then. If a request fails, its error is thrown, and no other screen opens. */
export function useOnboarding() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const user = useUser();
  const appConfig = useAppConfig();
  const { refreshUser } = useAppActions();
  const { market, locale } = appConfig;

  /** Fetches the patient again, now that the treatment begins. Otherwise the app would lead them back into the onboarding. */
  async function welcomePatient() {
    const patient = await refreshUser(api);
    analytics.track(AnalyticEvents.ONBOARDING.SIGNUP_COMPLETED, {
      user_id: patient.id,
      invitedById: patient.invited_by_id,
      invited: typeof patient.invited_by_id === 'number',
      user_role: 'patient',
      therapist_id: patient.patient_profile.therapist_id,
      provider_id: patient.patient_profile.health_care_provider_id,
      affiliate_id: patient.patient_profile.affiliate_id,
    });
    analytics.identify(String(patient.id), {
      isRedFlag: false,
      userState: patient.state,
      current_course_strategy: patient.current_course_strategy,
    });
  }

  /** Completes the onboarding at the server. The stack stays open: its last screens lead into the app. */
  async function finalizeOnboarding({ suggestion = null, suggestKickoff = true, answers }: Ending) {
    finisher = user.id;
    await patientOnboardingSetAdjustIds(api, market, locale, answers);
    await patientOnboardingComplete(api);
    if (suggestKickoff) {
      await patientOnboardingSuggestKickoffAppointment(api, suggestion);
      analytics.track(AnalyticEvents.ONBOARDING.TIME_FOR_CALL_SUGGESTED, { chosenAnswer: Boolean(suggestion) });
    }
    clearAnswers(); // not earlier: a second try needs them
    await welcomePatient().catch((error: unknown) => escalateError(error, null)); // all is done at the server; "PlanBuilding" tries again
  }

  /** Sends the answers to the health questions and leads on. */
  async function onHealthQuestionsAnswered(answers: HealthQuestionAnswers) {
    await patientOnboarding2(api, market, locale, answers);
    if (market === 'US') {
      navigation.push(isProviderGroupClinicSelected(user) ? getNextRoute(appConfig, user) : 'PrimaryInsurance');
      refreshUser(api).catch((error: unknown) => escalateError(error, null)); // the answers are saved all the same
    } else if (market === 'SE' && skipsCall(user)) {
      await assignTherapist(api, user.id);
      await finalizeOnboarding({ suggestKickoff: false });
      navigation.push('PlanBuilding');
    } else {
      navigation.push(getNextRoute(appConfig, user));
    }
  }

  return { onHealthQuestionsAnswered, finalizeOnboarding, welcomePatient };
}
