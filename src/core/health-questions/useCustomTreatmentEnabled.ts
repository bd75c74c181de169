import { z } from 'zod';

import { useFeatureFlags } from '../config/featureFlags';
import type { Market } from '../config/markets';

const markets = z.record(z.string(), z.boolean());

/** Whether recent pain can be treated, too. Unlike other flags by market, one bad member turns this one off everywhere. */
export function useCustomTreatmentEnabled(market: Market): boolean {
  const { getFeatureFlag } = useFeatureFlags();
  return markets.safeParse(getFeatureFlag('custom_treatment_enabled')).data?.[market] === true;
}
