import type { Texts } from '../../textKeys';

export default {
  'FOLLOWUP_HEALTH_PAGE.WEIGHT': 'Su peso (libras)',
} satisfies Texts;

/** The emergency number of the region. */
export const added = {
  EMERGENCY_CALL: 'En una emergencia, llame al 911.',
} satisfies Texts;
