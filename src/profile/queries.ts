import type { AppConfig } from '@/core/config/appConfig';
import { pageAddress } from '@/core/config/pages';
import { useDecide } from '@/core/experiments/useDecide';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { useTranslate } from '@/localisation/useTranslate';
import { setting } from '@/platform/settings';
import { share } from '@/platform/share';

/** Where an invitation begins. */
type InviteLocation = 'ACTIVITIES' | 'SETTINGS' | 'HEALTH_QUESTIONS';

/** Each place has a link of its own, which tells where an invitation came from. Only Swedish patients invite. */
function getInviteAFriendUrl({ market }: AppConfig, location: InviteLocation): string | undefined {
  if (market !== 'SE') return undefined;
  return setting(`INVITE_URL_${location}`) || `${pageAddress('invitation', market)}&from=${location}`;
}

async function onShareNative(url: string, location: string) {
  const { SHARE, SHARE_DISMISSED } = AnalyticEvents.WORD_OF_MOUTH;
  try {
    await share.open({ url });
    analytics.track(SHARE, { location, activityType: 'native' });
  } catch (error) {
    analytics.track(SHARE_DISMISSED, { location });
    trace('sharing', 'Sharing failed', 'debug', { error });
  }
}

/** What patients can pass on to others. An experiment decides who is offered to invite a friend from Today and the settings. */
export function useSharing() {
  const { first_name: firstName, last_name: lastName } = useUser();
  const translate = useTranslate();
  const inviteAFriendShouldShow = useDecide('invite_a_friend')?.variant === 'variant_1';

  /** Call it in the moment of a press. */
  async function inviteAFriend(appConfig: AppConfig, location: InviteLocation) {
    const url = getInviteAFriendUrl(appConfig, location);
    if (!url) return trace('sharing', `Tried to invite a friend in unsupported market: ${appConfig.market}`, 'warn');

    const { PATIENT_INVITE_INITIATED, PATIENT_INVITE_SENT } = AnalyticEvents.WORD_OF_MOUTH;
    analytics.track(PATIENT_INVITE_INITIATED, { location });
    try {
      const message = translate('TRANSLATION.WORD_OF_MOUTH.INVITE_MESSAGE', { firstName, lastName, url });
      const { success } = await share.open({ message });
      if (success) analytics.track(PATIENT_INVITE_SENT, { location });
    } catch {
      trace('sharing', 'User did not share');
    }
  }

  return { inviteAFriendShouldShow, inviteAFriend, onShareNative };
}
