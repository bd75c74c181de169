import type { Activity } from '@/core/activities/activity';

/** These activities stay locked while the payment provider confirms a self-care payment. */
export const isPayment = ({ type }: Activity) => type === 'self_care_activation' || type === 'update_payment_method';
