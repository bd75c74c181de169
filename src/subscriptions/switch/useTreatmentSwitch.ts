import { useNavigation } from '@react-navigation/native';

import { clearAnswers, getAnswer, haveArrived, sendAnswers, storeAnswer } from '@/core/health-questions/answers';
import { formatAnswers } from '@/core/health-questions/formatAnswers';
import { useHealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { getInitialTag } from '@/core/health-questions/initialTag';
import { Tag } from '@/core/health-questions/tag';
import { push } from '@/core/navigation/go';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useKvPremiumContext } from '@/core/subscriptions/kvPremiumContext';
import { fetchPremiumStatus } from '@/core/subscriptions/premiumStatus';
import type { PremiumType } from '@/core/subscriptions/subscription';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { fetchAvailableJoints } from '@/core/treatment/availableJoints';
import { painLocationJoint } from '@/core/treatment/painLocationJoint';
import { switchTreatmentProgram } from '@/core/treatment/switchTreatmentProgram';
import { useWhileOpen } from '@/core/useWhileOpen';
import { fetchUser } from '@/core/user/requests';
import { getUserPrimaryJoint } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';

import type { PremiumNavigation } from '../premium/premiumStack';
import { submitHealthReportData } from './requests';

const { KV_PREMIUM, TREATMENT_SWICHING } = AnalyticEvents;

/** Leads from the offer of a plan, over the choice of a joint and the questions about it, to the purchase or the new treatment. */
export function useTreatmentSwitch() {
  const navigation = useNavigation<PremiumNavigation>();
  const appConfig = useAppConfig();
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const user = useUser();
  const { loadExploreRepository } = useHealthQuestionsContext();
  const { setHealthReportSubmitted } = useKvPremiumContext();
  const whileOpen = useWhileOpen();

  async function goToChooseYourTreatmentScreen() {
    analytics.track(KV_PREMIUM.GO_TO_CHOOSE_TREATMENT);
    try {
      const availableJoints = await whileOpen(fetchAvailableJoints(api, user.id));
      if (availableJoints) navigation.push('KvPremiumChooseTreatment', { availableJoints, isHeadsupActivity: true });
    } catch (error) {
      escalateError(error);
    }
  }

  const goToPickPackageScreen = (kvPremiumType: PremiumType) => navigation.push('PremiumBillingPeriod', { kvPremiumType });

  function keepCurrentTreatment() {
    setHealthReportSubmitted(false);
    goToPickPackageScreen('selfCare');
  }

  async function onTreatmentSelected(joint: string, isHeadsupActivity: boolean) {
    const questionTag = getInitialTag(appConfig.market, joint) ?? Tag.MOST_PAINFUL_JOINT;
    storeAnswer(Tag.SEEK_HELP_FOR, joint);
    try {
      const isOpen = await whileOpen(loadExploreRepository(true).then(() => true));
      if (!isOpen) return;
      navigation.push(isHeadsupActivity ? 'HeadsUpHealthQuestions' : 'ExploreHealthQuestions', {
        questionTag,
        analyticsParams: { questionName: Tag[Tag.SEEK_HELP_FOR] },
      });
    } catch (error) {
      escalateError(error);
    }
  }

  /** Hands in the answers before the payment. When that fails the patient is told, and may buy the plan all the same. */
  async function postResults() {
    setHealthReportSubmitted(false);
    try {
      const report = sendAnswers(() => submitHealthReportData(api, user.id, formatAnswers(appConfig, user)));
      const isOpen = await whileOpen(report.then(() => true));
      if (isOpen) setHealthReportSubmitted(true);
    } catch (error) {
      escalateError(error);
    }
  }

  async function postResultsAndGoToChoosePremiumType() {
    const isOpen = await whileOpen(postResults().then(() => true));
    if (!isOpen) return;
    analytics.track(KV_PREMIUM.GO_TO_CHOOSE_PREMIUM_TYPE);
    navigation.push('KvPremiumChoosePremiumType');
  }

  async function postResultsAndGoToPickPackage() {
    const isOpen = await whileOpen(postResults().then(() => true));
    if (isOpen) goToPickPackageScreen('selfCare');
  }

  /**
   * Whether an earlier try has already begun the treatment of this joint and side, and only its answer was lost. Begun twice, it would also
   * be listed as a former one.
   */
  async function hasBegun(joint: unknown) {
    const patient = await fetchUser(api);
    const treated = getUserPrimaryJoint(patient);
    return treated && haveArrived(patient) && painLocationJoint(treated) === joint;
  }

  async function switchTreatment() {
    const newTreatment = String(getAnswer(Tag.SEEK_HELP_FOR));
    const answers = formatAnswers(appConfig, user);
    if (!(await hasBegun(answers.most_painful_joint))) await switchTreatmentProgram(api, user.id, answers);
    clearAnswers();
    push(navigation, 'TSConfirmationModal', { mostPainfulJoint: newTreatment });
    const currentTreatmentPlan = getUserPrimaryJoint(user)?.location ?? 'Unknown joint';
    analytics.track(TREATMENT_SWICHING.DONE, { currentTreatmentPlan, newTreatment });
    refreshUser(api).catch((error: unknown) => reportError(error, 'warn')); // the confirmation fetches the patient again
  }

  /** Starts the new treatment at once, or first offers the plan that it needs. Fails when the server cannot say which, or cannot start. */
  async function switchOrOfferPlan() {
    const status = await whileOpen(fetchPremiumStatus(api, user.id));
    if (status?.needs_premium) navigation.push('SelfCareAboutScreen', { isHeadsupActivity: false });
    else if (status) await switchTreatment();
  }

  return {
    goToChooseYourTreatmentScreen,
    goToPickPackageScreen,
    keepCurrentTreatment,
    onTreatmentSelected,
    postResultsAndGoToChoosePremiumType,
    postResultsAndGoToPickPackage,
    switchOrOfferPlan,
  };
}
