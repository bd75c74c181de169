import type { Texts } from '../../textKeys';

export default {
  'FOLLOWUP_HEALTH_PAGE.WEIGHT': 'Su peso (libras)',
  'FOLLOWUP_HEALTH_PAGE.SHOULDER_PAIN.CARRY_HEAVY': 'Cargar algo que pesa 10 libras (4.5 kilos)',
  EMERGENCY_CALL: 'En una emergencia, llame al 911.',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.ACETAMINOPHEN_PARACETAMOL': 'Acetaminofén (como Tylenol)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.NON_STEROID_ANTI_INFLAMMATORY': 'Antiinflamatorios (como Advil, Motrin o Aleve)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.OPIOIDS': 'Opioides (como Vicodin, Percocet u OxyContin)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.STRONG': 'Opioides fuertes (como OxyContin o Percocet)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.MODERATELY_STRONG': 'Opioides de fuerza media (como Ultram o Tylenol con codeína)',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.WALKING.SELECTION_1': 'Por el dolor, no puedo caminar más de 1 milla',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.WALKING.SELECTION_2': 'Por el dolor, no puedo caminar más de 500 yardas',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.WALKING.SELECTION_3': 'Por el dolor, no puedo caminar más de 100 yardas',
} satisfies Texts;
