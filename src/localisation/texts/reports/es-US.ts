import type { Texts } from '../../textKeys';

export default {
  'FOLLOWUP_HEALTH_PAGE.WEIGHT': 'Su peso (libras)',
  'FOLLOWUP_HEALTH_PAGE.SHOULDER_PAIN.CARRY_HEAVY': 'Cargar algo que pesa 10 libras (4.5 kilos)',
  EMERGENCY_CALL: 'En una emergencia, llame al 911.',
} satisfies Texts;
