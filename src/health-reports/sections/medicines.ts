import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';
import { jointTexts, type AskedAbout } from './report';

interface Asked extends AskedAbout {
  /** The question that comes next without an injection. */
  next?: { group?: string; name: string };
}

/** Medicines and injections of the past month. Nobody is given injections into the neck. */
export function medicineQuestions({ report, joint, next }: Asked): readonly Row[] {
  const labelParams = jointTexts(joint);
  const isFirst = report === 'week1';
  const hasInjections = joint.location !== 'neck';
  const marksCard = ['lower_back', 'shoulder', 'neck'].includes(joint.location);

  const medicines: Row[] = [
    {
      name: 'medication_use',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.USED_MEDICATION',
      labelParams,
      input: 'radio',
      options: healthFormOptions.yesNoOptions,
      sideBySide: true,
      marks: isFirst ? (marksCard ? 'card' : 'question') : undefined,
      linked: {
        selectedYes: { value: 'true', selections: [{ name: 'medication_use_types' }] },
        selectedNo: { value: 'false', selections: hasInjections ? [{ name: 'injection_received' }] : [] },
      },
    },
    {
      name: 'medication_use_types',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.TITLE',
      input: 'boxes',
      options: healthFormOptions.medicinChangedNewOptions,
      marks: 'question',
      shows: ({ answer }) => answer('medication_use') === 'true',
    },
    {
      // Stays in the report after a later "No".
      name: 'medication_use_frequency',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.USED_MEDICATION_FREQUENCY.TITLE',
      labelParams,
      input: 'radio',
      options: healthFormOptions.medicationFrequencyOptions,
      marks: isFirst && joint.location === 'lower_back' ? 'question' : undefined,
      shows: ({ answered, answer }) => answered('medication_use_types') && answer('medication_use') === 'true',
    },
  ];
  if (!hasInjections) return medicines;

  return [
    ...medicines,
    {
      name: 'injection_received',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_INJECTION_QUESTION',
      labelParams,
      input: 'radio',
      options: healthFormOptions.yesNoOptions,
      sideBySide: true,
      shows: afterMedicines,
      linked: {
        selectedYes: { value: 'true', selections: [{ name: 'injection_received_types' }] },
        selectedNo: { value: 'false', selections: next ? [next] : [] },
      },
    },
    {
      name: 'injection_received_types',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_INJECTION_TYPE.TITLE',
      input: 'boxes',
      options: healthFormOptions.injectionTypeOptions,
      marks: 'question',
      endsStep: !isFirst,
      shows: ({ answer }) => answer('injection_received') === 'true',
    },
    {
      name: 'injection_received_types_information',
      label: '',
      input: 'text',
      spokenLabel: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_INJECTION_TYPE.OTHER',
      continuesCard: true,
      shows: ({ ticked }) => ticked('injection_received_types', '3'),
    },
  ];
}

/** When to show the question after those on medicines, and the one after those on injections. */
export const afterMedicines: Row['shows'] = ({ answered, answer }) =>
  answered('medication_use_frequency') || answer('medication_use') === 'false';
export const afterInjections: Row['shows'] = ({ answered, answer }) =>
  answered('injection_received_types') || answer('injection_received') === 'false';
