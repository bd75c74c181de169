import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { Vibration } from 'react-native';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { useFeedActions } from '../feed/useFeedActions';
import type { GroupPost, ReactionType } from '../post';

/** The patient's own reaction to a post. A change shows at once, until the server's list has changed too, or the call has failed. */
export function useOwnReaction(post: GroupPost) {
  const { id } = useUser();
  const { escalateError } = useApi();
  const { addReaction, removeReaction } = useFeedActions();
  // Sent one after the other: else, on a slow line, a reaction could reach the server after it was taken back.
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
