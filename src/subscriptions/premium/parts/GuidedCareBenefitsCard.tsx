import guidedCare from '@/assets/images/guided/slide-physio.svg';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';

import { PlanCard, type PlanChoice } from '@/design-system/payments/PlanCard';

interface GuidedCareBenefitsCardProps {
  /** Of a month, as text. */
  price: string;
  /** The price comes on top of what the patient pays already. */
  isAdded: boolean;
  choice?: PlanChoice;
}

/** Guided care, with its price. */
export function GuidedCareBenefitsCard({ price, isAdded, choice }: GuidedCareBenefitsCardProps) {
  const { selfCareSubscription } = useSelfCareContext();
  return (
    <PlanCard
      testID="choose_guidedcare_subscription"
      picture={guidedCare}
      heading="TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.HEADING"
      // Patients who pay by the year have no choice of period, so there is only one price.
      from={selfCareSubscription?.interval === 'year' ? undefined : 'TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.FROM'}
      price={{
        translate: isAdded ? 'TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.PRICE_INCREASE' : 'TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.PRICE',
        translateParams: { price },
      }}
      bullets={[
        'TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.BULLET1',
        'TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.BULLET2',
        'TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.BULLET3',
      ]}
      choice={choice}
    />
  );
}
