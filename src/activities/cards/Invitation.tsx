import { useNavigation } from '@react-navigation/native';

import { go } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { useSharing } from '@/profile/queries';

import { isInvitationDay } from '../today/todayRules';
import type { InviteAFriendActivityCardProps } from './InviteAFriendActivityCard';

/** Few patients see it, and only in some weeks. */
const InviteAFriendActivityCard = lazyScreen<InviteAFriendActivityCardProps>(() => import('./InviteAFriendActivityCard'));

/** The card that offers to invite a friend, on its days. Only this is drawn again once the experiment has decided, not all of Today. */
export function Invitation({ week, day }: { week?: number; day?: number }) {
  const navigation = useNavigation();
  const { inviteAFriendShouldShow } = useSharing();
  if (!inviteAFriendShouldShow || !isInvitationDay(week, day)) return null;

  function open() {
    analytics.track(AnalyticEvents.ACTIVITY.VIEWED, { activity_type: 'INVITE_FRIEND' });
    analytics.track(AnalyticEvents.WORD_OF_MOUTH.PATIENT_INVITE_CARD_PRESSED);
    go(navigation, 'InviteAFriend');
  }

  return <InviteAFriendActivityCard onPress={open} />;
}
