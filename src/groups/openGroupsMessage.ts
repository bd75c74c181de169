import { go, type Navigation } from '@/core/navigation/go';
import { reportError, trace } from '@/core/telemetry/trace';
import type { PushMessage } from '@/platform/push/types';

import { GroupsUnexpectedError } from './errors';

/** What kinds of messages lead to: a post, a comment, or the group as it stands. */
const targets: Record<string, 'post' | 'comment' | 'group'> = {
  group_post_created: 'post',
  group_member_mentioned_in_post: 'post',
  group_post_reply_created: 'comment',
  group_member_mentioned_in_reply: 'comment',
  group_started: 'group',
  completed_daily_activities_summary: 'group',
  group_member_joined: 'group',
  group_ending_reminder: 'group',
  group_ended: 'group',
};

const idOf = (text = '') => Number.parseInt(text, 10) || undefined;

/** Opens what a tapped message of the group is about. */
export function openGroupsMessage(navigation: Navigation, { id, data }: PushMessage) {
  const { subtype = '', group_id, group_post_id, group_post_reply_id } = data;
  trace('groups', 'Received groups background notification, processing');
  trace('push', 'received groups push', 'debug', { subtype, message: { id, group_id, group_post_id, group_post_reply_id } });
  const target = targets[subtype];
  if (!target) trace('push', 'unrecognized groups push notification subtype', 'debug', { subtype });
  if (!target || target === 'group') return go(navigation, 'Groups');

  const postId = idOf(group_post_id);
  const commentId = target === 'comment' ? idOf(group_post_reply_id) : undefined;
  if (!idOf(group_id) || !postId || (target === 'comment' && !commentId))
    return reportError(new GroupsUnexpectedError('Unhandled push notification'));
  return go(navigation, 'Groups', { pushNotificationAction: { postId, commentId } });
}
