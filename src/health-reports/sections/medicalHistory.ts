import type { Row } from '../kit/row';
import type { AskedAbout } from './report';

/** Step 1 of both reports. A joint that is not treated has no questions. */
export function medicalHistorySection(_: AskedAbout): readonly Row[] {
  return [];
}
