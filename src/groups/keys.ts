/** Under which the groups' data are held. Each patient has their own: the cache outlives a sign-out. */
export const groupKey = (patientId: number) => ['group', patientId] as const;
export const feedKey = (patientId: number) => ['groupFeed', patientId] as const;
/** Every write to the feed makes all of them old. */
export const commentsKey = (patientId: number) => ['groupComments', patientId] as const;

/** Under which a comment is kept while it is written. */
export const commentForm = (postId: number) => `comment ${postId}`;
