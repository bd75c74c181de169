import type { Row } from '../kit/row';
import type { AskedAbout } from './report';

/** Step 6 of both reports. A joint that is not treated has no questions. */
export function workSection(_: AskedAbout): readonly Row[] {
  return [];
}
