import type { Market } from '../config/markets';
import type { Country, User } from './user';

const markets: Record<Country, Market> = { Sweden: 'SE', France: 'FR', United_Kingdom: 'UK', USA: 'US' };

export function getUserMarket({ patient_profile: { country } }: User): Market {
  if (!Object.hasOwn(markets, country)) throw new Error(`unknown user market country: ${country}`);
  return markets[country];
}

export const isUserInFirstHealthForm = (user: User) => user.state === 'in_first_health_form';

/** Payers of the Swedish market that some screens treat apart. */
export const OSTREL_PAYER_NUMBER = 138;
export const PANDRIK_PAYER_NUMBER = 34;

export const getUserPrimaryJoint = (user: User) => user.patient_profile.health_journal?.most_painful_location;

export const isUserInPrimaryCareGroup = (user: User) => user.state === 'in_primary_care_group';
export const isUserInHealthQuestionsCompleted = (user: User) => user.state === 'in_health_questions_completed';
export const isProviderGroupClinicSelected = (user: User) =>
  user.provider_group_clinic !== undefined && user.provider_group_clinic !== null;
export const hasExplore = (user: User) => user.state === 'explore';

export const hasUserCompletedOnboarding = (user: User) =>
  !isUserInPrimaryCareGroup(user) && !isUserInFirstHealthForm(user) && !isUserInHealthQuestionsCompleted(user);

export const hasUserCompletedSignup = (user: User) =>
  Boolean(user.email && user.patient_profile.phone_number && user.patient_profile.gdpr_consent) || hasUserCompletedOnboarding(user);

export const isUserSelfCare = (user: User) => Boolean(user.patient_profile.in_self_care) && getUserMarket(user) === 'SE';
export const isUserActiveSelfCare = (user: User) =>
  isUserSelfCare(user) && ['active', 'trialing'].includes(user.patient_profile.stripe_subscription_status ?? '');

export const isMessagesDisabled = (user: User) => Boolean(user.patient_profile.messages_disabled);
export const isUserAwaitingPhysicalExamination = (user: User) => Boolean(user.patient_profile.physical_examination_pending);
export const isUserPayerPrivateSector = (user: User) => user.payer?.category === 'private_sector';
export const isFeatureFlagEnabled = (user: User, flag: string) => user.patient_profile.feature_flags?.includes(flag) ?? false;
export const isInCustomTreatment = (user: User) => user.current_course_strategy === 'custom';
