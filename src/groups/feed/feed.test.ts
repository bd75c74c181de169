import { feedSchema, type GroupFeedItem } from '../post';
import { allRead, nextFeed } from './feed';

const patientId = 1;
const avatars = { small: null, medium: null, large: null };
const sent = (id: number, more: object = {}) => ({
  id,
  created_at: '2026-03-01T08:00:00Z',
  content: 'Hej',
  feed_item_type: 'text_post',
  post_type: 'post',
  replies_count: 0,
  attachments: [],
  reactions: [],
  author: { id: 12, first_name: 'Anna', avatars },
  ...more,
});
const read = (...items: object[]) =>
  feedSchema(patientId)
    .parse({ items })
    .filter((item): item is GroupFeedItem => item !== null);
const own = { author: { id: patientId, first_name: 'Rut', avatars } };
const prompt = { id: 90, feed_item_type: 'presentation_prompt' };
const picture = (address: string) => ({
  attachments: [{ byte_size: 1, content_type: 'image/png', checksum: 'a', urls: { original: address } }],
});

test('items of an unknown or broken kind are left out, and the others show', () => {
  const reaction = { id: 1, member: { id: 2, preferred_name: 'Bo' }, reaction_type: 'wave' };
  const items = read(
    sent(1),
    { id: 2, feed_item_type: 'poll' },
    sent(3, { reactions: [reaction] }),
    prompt,
    sent(4, { content: undefined }),
  );
  expect(items.map(({ id }) => id)).toEqual([1, 90]);
  expect(() => read({ feed_item_type: 'text_post' })).toThrow();
});

test.each([
  ['two by others', [sent(4), sent(3), sent(2)], [4, 3], 2],
  ['an own one above one by another', [sent(4, own), sent(3), sent(2)], [3], 2],
  ['only an own one', [sent(3, own), sent(2)], [], 0],
  ['a prompt', [prompt, sent(2)], [], 0],
  ['a comment to an old one', [sent(2, { replies_count: 1 })], [], 0],
])('new in the feed: %s', (_what, items, unread, heldBack) => {
  const feed = nextFeed(allRead(read(sent(2))), read(...items));
  expect(feed.feedItems.filter(item => item.unread).map(({ id }) => id)).toEqual(unread);
  expect(feed.lastReadIndex).toBe(heldBack);
});

test('what was new stays so until the patient asks for it, or it is taken back', () => {
  const first = nextFeed(undefined, read(sent(2), sent(1)));
  expect(first.lastReadIndex).toBe(0);
  const second = nextFeed(first, read(sent(4), sent(3), sent(2), sent(1)));
  expect(nextFeed(second, read(sent(4, { replies_count: 2 }), sent(2), sent(1))).lastReadIndex).toBe(1);
  expect(nextFeed(allRead(second.feedItems), read(sent(4, { replies_count: 2 }), sent(3))).lastReadIndex).toBe(0);
});

test('an answer that brings only new addresses of pictures changes nothing, and a changed post only itself', () => {
  const feed = allRead(read(sent(2, picture('/old')), sent(1)));
  expect(nextFeed(feed, read(sent(2, picture('/new')), sent(1)))).toBe(feed);
  const changed = nextFeed(feed, read(sent(2, picture('/new')), sent(1, { content: 'Hej då' })));
  expect(changed.feedItems[0]).toBe(feed.feedItems[0]);
  expect(changed.feedItems[1]).not.toBe(feed.feedItems[1]);
});
