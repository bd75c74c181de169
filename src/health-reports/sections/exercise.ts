import type { Market } from '@/core/config/markets';

import type { Row } from '../kit/row';
import type { AskedAbout } from './report';

/** Step 2 of both reports. A joint that is not treated has no questions. */
export function exerciseSection(_: AskedAbout & { market: Market }): readonly Row[] {
  return [];
}
