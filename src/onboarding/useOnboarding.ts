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

/** One payer's patients get their plan at once when they seek help for such a joint. */
const skipsCall = ({ payer }: User) =>
  payer?.id === PANDRIK_PAYER_NUMBER && jointsWithoutCall.includes(String(getAnswer(Tag.SEEK_HELP_FOR)));

/** The patient whose onboarding this device completes: its last screens stay then. */
let finisher: number | undefined;
export const finishesHere = ({ id }: User) => id === finisher;

/** The decisive steps of the onboarding. Each fails with the first call that fails, and then leads nowhere. */
export function useOnboarding() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const user = useUser();
  const appConfig = useAppConfig();
  const { refreshUser } = useAppActions();
  const { market, locale } = appConfig;

  /** Reads the patient anew, whose treatment now begins. Without it the app would lead them into the onboarding once more. */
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

  /** Completes the onboarding at the server. The stack stays: its last screens lead out of it. */
  async function finalizeOnboarding({ suggestion = null, suggestKickoff = true, answers }: Ending) {
    finisher = user.id;
    await patientOnboardingSetAdjustIds(api, market, locale, answers);
    await patientOnboardingComplete(api);
    if (suggestKickoff) {
      await patientOnboardingSuggestKickoffAppointment(api, suggestion);
      analytics.track(AnalyticEvents.ONBOARDING.TIME_FOR_CALL_SUGGESTED, { chosenAnswer: Boolean(suggestion) });
    }
    clearAnswers(); // not sooner: whoever must try again sends them again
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
