import { useAppConfig } from '../root/contexts';
import { isEnabledInMarket, useFeatureFlags } from './featureFlags';
import { getAppStoreUrl } from './marketRules';

/** The web shop, where the market has one and it is switched on. */
export function useStoreEnabled(): boolean {
  const appConfig = useAppConfig();
  const { getFeatureFlag } = useFeatureFlags();
  return Boolean(getAppStoreUrl(appConfig)) && isEnabledInMarket(getFeatureFlag('store_enabled'), appConfig.market);
}
