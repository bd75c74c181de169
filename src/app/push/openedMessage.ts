import { useEffect, useEffectEvent } from 'react';
import { useQueryClient } from '@tanstack/react-query';

import { LastVideoCallKey, LastVoiceCallKey } from '@/care-team/calls/callKeys';
import { useAppState } from '@/core/device/useAppState';
import { goToFirstTab } from '@/core/navigation/firstHomeTab';
import { go, type Navigation } from '@/core/navigation/go';
import type { StorageInput } from '@/core/storage/definitions';
import { useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { openAfterSending } from '@/core/useStaysWhileSending';
import { useUser } from '@/core/user/useUser';
import type { User } from '@/core/user/user';
import { fetchOtherScreens } from '@/design-system/layout/lazyScreen';
import { openGroupsMessage } from '@/groups/openGroupsMessage';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';

/** What may be noted of a message: its kind and ids, never names or texts. */
const traceable = ({ id, data }: PushMessage) => ({ id, type: data.type, subtype: data.subtype, call_id: data.call_id });

function trackOpened({ data }: PushMessage) {
  analytics.track(AnalyticEvents.GENERAL.APP_OPENED_FROM_NOTIFICATION, { type: data.type ?? 'none', subtype: data.subtype ?? 'none' });
}

/** Opens what a tapped notification is about. */
export function handlePushNotification(navigation: Navigation, message: PushMessage, user: User) {
  trackOpened(message);
  trace('push', 'opened app from notification', 'debug', traceable(message));
  switch (message.data.type) {
    case 'new_message':
      return go(navigation, 'Messages', { tappedAt: Date.now() });
    case 'daily_reminder':
      analytics.track(AnalyticEvents.DAILY_REMINDER.OPENED);
      return goToFirstTab(navigation, user);
    case 'physical_examination_nudge':
      analytics.track(AnalyticEvents.PHYSICAL_EXAMINATION.PHYSICAL_EXAMINATION_OPENED_PUSH_NOTIFICATION);
      return goToFirstTab(navigation, user, { openActivity: { type: 'physical_examination' } });
    case 'self_care_nudge':
      analytics.track(AnalyticEvents.SELFCARE_ACTIVATION.OPEN_FROM_PUSH_NOTIFICATION);
      return goToFirstTab(navigation, user, { openActivity: { type: 'self_care' } });
    case 'groups':
      return openGroupsMessage(navigation, message);
    case 'call':
      return undefined;
    default:
      return trace('push', 'unrecognized push notification type', 'info', { type: message.data.type });
  }
}

type StoredCall = StorageInput<'LAST_INCOMING_VOICE_CALL'>;

const caller = ({ data }: PushMessage) => ({
  callId: data.call_id,
  callerFirstName: data.caller_first_name,
  callerLastName: data.caller_last_name,
});
const incomingCall = (message: PushMessage): StoredCall => ({
  ...caller(message),
  callerAvatarUrl: message.data.caller_avatar_url,
  identifier: message.data.identifier,
});
const missedCall = (message: PushMessage): StoredCall => ({ ...caller(message), callState: 'missed' });

/** Hands a voice call on to whoever lets it ring. */
function useStoreCall() {
  const queryClient = useQueryClient();
  const { mutate } = useSetStorageValue('LAST_INCOMING_VOICE_CALL');
  return (call: StoredCall) => mutate(call, { onSuccess: () => queryClient.invalidateQueries({ queryKey: [LastVoiceCallKey] }) });
}

/** Hears of calls that come in while the patient uses the app. */
export function useCallMessages() {
  const queryClient = useQueryClient();
  const storeCall = useStoreCall();

  const arrived = useEffectEvent((message: PushMessage) => {
    trace('push', 'onMessage', 'debug', traceable(message));
    const { type } = message.data;
    if (type === 'call') storeCall(incomingCall(message));
    if (type === 'missed_call') storeCall(missedCall(message));
    if (type === 'video_call' || type === 'missed_video_call') void queryClient.invalidateQueries({ queryKey: [LastVideoCallKey] });
  });
  useEffect(() => push.onMessage(message => arrived(message)), []);
}

/** Acts on the push messages that the patient has tapped, once the signed-in app stands. */
export function usePushMessages(navigation: Navigation) {
  const user = useUser();
  const storeCall = useStoreCall();

  const follow = useEffectEvent((message: PushMessage) => handlePushNotification(navigation, message, user));
  const opened = useEffectEvent((message: PushMessage) => {
    const { type } = message.data;
    if (type !== 'call' && type !== 'missed_call') return openAfterSending(() => follow(message));
    trackOpened(message);
    storeCall(type === 'call' ? incomingCall(message) : missedCall(message));
    void fetchOtherScreens(); // the call's window is fetched after this
  });

  useEffect(() => push.onOpened(message => opened(message)), []);
  useAppState(isActive => {
    if (isActive) notifications.clearDelivered();
  }, true);
}
