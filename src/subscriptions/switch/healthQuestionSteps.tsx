import { HealthQuestionsScreen } from '@/health-questions/routes';

import { useTreatmentSwitch } from './useTreatmentSwitch';

/** A question on the way to another joint. What follows the last depends on whether the new treatment needs a plan. */
export function TSHealthQuestionsScreen() {
  const { switchOrOfferPlan } = useTreatmentSwitch();
  return <HealthQuestionsScreen testID="tsHealthQuestions" isTreatmentSwitching onAnswered={switchOrOfferPlan} />;
}

/** The first question about a joint that was chosen before. Those that follow are the same as on every way to another joint. */
export function ExploreHealthQuestionsScreen() {
  const { switchOrOfferPlan } = useTreatmentSwitch();
  return (
    <HealthQuestionsScreen
      testID="headsUpHealthQuestions"
      isTreatmentSwitching
      nextRoute="TSHealthQuestions"
      onAnswered={switchOrOfferPlan}
    />
  );
}

/** A question to a patient who is about to buy a plan in any case. */
export function HeadsUpHealthQuestionsScreen() {
  const { postResultsAndGoToChoosePremiumType } = useTreatmentSwitch();
  return <HealthQuestionsScreen testID="headsUpHealthQuestions" isTreatmentSwitching onAnswered={postResultsAndGoToChoosePremiumType} />;
}
