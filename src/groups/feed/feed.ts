import { isGroupPost, type GroupFeedItem } from '../post';

export type FeedItem = GroupFeedItem & {
  /** Written by somebody else since the patient last looked. */
  unread: boolean;
};

export interface GroupFeed {
  /** Newest first. */
  feedItems: readonly FeedItem[];
  /** The place after the last unread item; 0 without any. Unread items wait until the patient asks for the news. */
  lastReadIndex: number;
}

export const allRead = (items: readonly (FeedItem | GroupFeedItem)[]): GroupFeed => ({
  feedItems: items.map(item => ('unread' in item && !item.unread ? item : { ...item, unread: false })),
  lastReadIndex: 0,
});

/** For comparing posts. The addresses of pictures change with every answer, and are left out. */
const contentOf = (item: GroupFeedItem) =>
  JSON.stringify(item, (name, value: unknown) => (name === 'urls' || name === 'unread' ? undefined : value));

/** Merges a new answer into the feed. Unchanged posts stay the same objects, so that they are not drawn again. */
export function nextFeed(previous: GroupFeed | undefined, items: readonly GroupFeedItem[]): GroupFeed {
  if (!previous) return allRead(items);
  const known = new Map(previous.feedItems.map(item => [item.id, item]));
  const feedItems = items.map(item => {
    const before = known.get(item.id);
    if (before && contentOf(before) === contentOf(item)) return before;
    return { ...item, unread: isGroupPost(item) && !item.myPost && (before?.unread ?? true) };
  });
  const isSame = feedItems.length === previous.feedItems.length && feedItems.every((item, index) => item === previous.feedItems[index]);
  return isSame ? previous : { feedItems, lastReadIndex: feedItems.findLastIndex(item => item.unread) + 1 };
}
