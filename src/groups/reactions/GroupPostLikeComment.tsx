import type { GroupPost } from '../post';

interface GroupPostLikeCommentProps {
  post: GroupPost;
  /** Called by the comment button and by a press on what others have given and written. */
  openComments: () => void;
}

/** How the members like a post, what they wrote to it, and the buttons to join in. Still to be built. */
export const GroupPostLikeComment = (_props: GroupPostLikeCommentProps) => null;
