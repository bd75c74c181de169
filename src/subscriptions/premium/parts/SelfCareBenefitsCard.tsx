import selfCare from '@/assets/images/guided/slide-self-care.svg';

import { PlanCard, type PlanChoice } from '@/design-system/payments/PlanCard';

/** Self-care, with its price. */
export const SelfCareBenefitsCard = ({ price, choice }: { price: string; choice: PlanChoice }) => (
  <PlanCard
    testID="choose_premium_subscription"
    picture={selfCare}
    heading="TRANSLATION.KV_PREMIUM.ABOUT.BULLETS.HEADING"
    from="TRANSLATION.KV_PREMIUM.ABOUT.BULLETS.FROM"
    price={{ translate: 'TRANSLATION.KV_PREMIUM.ABOUT.BULLETS.PRICE', translateParams: { price } }}
    bullets={['TRANSLATION.KV_PREMIUM.ABOUT.BULLETS.BULLET1']}
    choice={choice}
  />
);
