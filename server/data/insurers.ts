export interface Insurer {
  id: number;
  name: string;
  copay_consent: boolean;
  eligibility_check_id: string;
  medicare: boolean;
}
interface InsurerData extends Insurer {
  /** Days of free trial where the insurer does not work with the service; undefined for one that does. */
  trialDays?: number;
  verdict: 'eligible' | 'ineligible' | 'unknown';
}
const insurer = (id: number, name: string, verdict: InsurerData['verdict'] = 'eligible', more: Partial<InsurerData> = {}): InsurerData => ({
  id,
  name,
  copay_consent: false,
  eligibility_check_id: String(id).padStart(5, '0'),
  medicare: false,
  verdict,
  ...more,
});

export const insurers: InsurerData[] = [
  insurer(1, 'Alder Health'),
  insurer(2, 'Birch Health', 'eligible', { copay_consent: true }),
  insurer(3, 'Cedar Health', 'ineligible'),
  insurer(5, 'Dogwood Health', 'unknown'),
  insurer(143, 'Elm Health', 'unknown', { trialDays: 14 }),
  insurer(183, 'Fir Health', 'unknown', { trialDays: 0 }),
  insurer(362, 'Grove Medicare', 'unknown', { trialDays: 30, medicare: true }),
  ...Array.from({ length: 200 }, (_, index) => insurer(1001 + index, `Plan ${1001 + index}`)),
];
export const insurerRecord = ({ id, name, copay_consent, eligibility_check_id, medicare }: InsurerData): Insurer => ({
  id,
  name,
  copay_consent,
  eligibility_check_id,
  medicare,
});

export const clinics = [
  { id: 1, name: 'Juniper Orthopedics' },
  { id: 7, name: 'Sycamore Joint Clinic' },
];
