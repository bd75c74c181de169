import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { share } from '@/platform/share';

async function onShareNative(url: string, location: string) {
  const { SHARE, SHARE_DISMISSED } = AnalyticEvents.WORD_OF_MOUTH;
  try {
    await share.open({ url });
    analytics.track(SHARE, { location, activityType: 'native' });
  } catch {
    analytics.track(SHARE_DISMISSED, { location });
  }
}

const sharing = { inviteAFriendShouldShow: false, onShareNative };

/** What patients can pass on to others. Until invitations are there, nobody is offered one. */
export const useSharing = () => sharing;
