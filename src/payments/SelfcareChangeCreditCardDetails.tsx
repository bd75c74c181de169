import { PlaceholderNotice } from '@/design-system/layout/PlaceholderNotice';

export interface SelfcareChangeCreditCardDetailsProps {
  /** Called once, after the new card was saved. It closes the screen. */
  onCreditCardChangeSuccess(): void;
}

/** Takes a new card, which pays the patient's plan from now on. Fills a screen below its header. */
export default function SelfcareChangeCreditCardDetails(_props: SelfcareChangeCreditCardDetailsProps) {
  return <PlaceholderNotice />;
}
