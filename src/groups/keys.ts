/** The query keys of the groups. They name the patient, since the cache outlives a sign-out. */
export const groupKey = (patientId: number) => ['group', patientId] as const;
export const feedKey = (patientId: number) => ['groupFeed', patientId] as const;
/** Every write invalidates the comments of all posts. */
export const commentsKey = (patientId: number) => ['groupComments', patientId] as const;

/** The key under which an unsent comment is kept. */
export const commentForm = (postId: number) => `comment ${postId}`;
