import { openGroupsMessage } from './openGroupsMessage';

const ids = { group_id: '3', group_post_id: '20', group_post_reply_id: '21' };

test.each([
  ['group_post_created', ids, { postId: 20 }],
  ['group_member_mentioned_in_reply', ids, { postId: 20, commentId: 21 }],
  ['group_ended', {}, 'the group'],
  ['something_new', {}, 'the group'],
  ['group_post_created', { ...ids, group_post_id: undefined }, 'nowhere'],
  ['group_post_reply_created', { ...ids, group_post_reply_id: 'x' }, 'nowhere'],
  ['group_post_created', { ...ids, group_id: '0' }, 'nowhere'],
])('a message "%s" with %o leads to %o', (subtype, data, expected) => {
  const dispatch = vi.fn();
  openGroupsMessage({ dispatch }, { id: '1', data: { type: 'groups', subtype, ...(data as Record<string, string>) } });
  const way = JSON.stringify(dispatch.mock.lastCall?.[0] ?? 'nowhere');
  if (typeof expected === 'object') expect(way).toContain(`"pushNotificationAction":${JSON.stringify(expected)}`);
  else expect(way).toMatch(expected === 'nowhere' ? /^"nowhere"$/ : /"screen":"Groups","pop":true,"initial":false}/);
});
