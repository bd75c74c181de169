import { useState } from 'react';

import { isGroupPost, type GroupPost } from '../post';
import { useGroupFeed } from '../useGroupFeed';

/** A post of the feed. Once it has left the feed, this returns its last known state. */
export function useGroupPost(postId: number) {
  const feed = useGroupFeed({ select: ({ feedItems }) => feedItems.filter(isGroupPost).find(({ id }) => id === postId) ?? null });
  const [held, setHeld] = useState<GroupPost>();
  if (feed.data && feed.data !== held) setHeld(feed.data);
  return { ...feed, data: feed.data ?? (held?.id === postId ? held : undefined) };
}
