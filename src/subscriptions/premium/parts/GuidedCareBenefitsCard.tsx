import guidedCare from '@/assets/images/guided/slide-physio.svg';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';

import { PlanCard, type PlanChoice } from '@/design-system/payments/PlanCard';

interface GuidedCareBenefitsCardProps {
  /** Of a month, as it is read. */
  price: string;
  /** The price comes on top of what the patient pays already. */
  isAdded: boolean;
  choice?: PlanChoice;
}

/** The plan with the physiotherapist in the chat. */
export function GuidedCareBenefitsCard({ price, isAdded, choice }: GuidedCareBenefitsCardProps) {
  const { selfCareSubscription } = useSelfCareContext();
  return (
    <PlanCard
      testID="choose_guidedcare_subscription"
      picture={guidedCare}
      heading="TRANSLATION.GUIDED_CARE.ABOUT.BULLETS.HEADING"
      // Who pays by the year is offered no other period.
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
