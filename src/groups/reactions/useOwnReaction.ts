import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { Vibration } from 'react-native';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { useFeedActions } from '../feed/useFeedActions';
import type { GroupPost, ReactionType } from '../post';

/** What the patient has given a post. A change shows at once, and the server's list decides again as soon as it changes, or the call fails. */
export function useOwnReaction(post: GroupPost) {
  const { id } = useUser();
  const { escalateError } = useApi();
  const { addReaction, removeReaction } = useFeedActions();
  // One after the other: on a slow line a reaction that was taken back could come last, and stand.
  const { mutateAsync: send } = useMutation({
    scope: { id: `reaction to post ${post.id}` },
    mutationFn: (request: () => Promise<void>) => request(),
  });
  const list = post.reactions.map(reaction => reaction.id).join();
  const [change, setChange] = useState<{ to?: ReactionType; list: string }>();
  const own = change?.list === list ? change.to : post.reactions.find(({ member }) => member.id === id)?.reactionType;

  async function choose(type: ReactionType) {
    const isTakenBack = type === own;
    setChange({ to: isTakenBack ? undefined : type, list });
    if (!isTakenBack) Vibration.vibrate(10);
    try {
      await send(() => (isTakenBack ? removeReaction(post, type) : addReaction(post, type)));
    } catch (error) {
      setChange(undefined);
      escalateError(error, null);
    }
  }
  return { own, choose: (type: ReactionType) => void choose(type) };
}
