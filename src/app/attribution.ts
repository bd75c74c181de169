import analytics from '@/core/telemetry/analytics';
import { attribution } from '@/platform/attribution';
import type { AttributionRecord } from '@/platform/attribution/types';

/** What analytics may be told of an installation. Facebook does not allow its campaign data to be passed on. */
function attributionProperties(record: AttributionRecord) {
  const { trackerToken, trackerName, network, campaign, adgroup, creative, adid, fbInstallReferrer } = record;
  const source = 'mobile-app';
  if (adgroup?.startsWith('facebook')) {
    const masked = 'facebook';
    return {
      source,
      trackerToken: masked,
      trackerName: masked,
      network,
      campaign: masked,
      adgroup: masked,
      creative: masked,
      adid,
      fbInstallReferrer: masked,
    };
  }
  return {
    source,
    trackerToken,
    trackerName,
    network,
    campaign,
    adgroup,
    creative,
    adid,
    fbInstallReferrer: fbInstallReferrer || 'not available',
  };
}

export const startAttribution = () => attribution.start(record => analytics.track('Install Attributed', attributionProperties(record)));
