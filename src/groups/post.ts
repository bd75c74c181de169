import { z } from 'zod';

import { memberSchema } from './group';

export const reactionTypes = ['like', 'celebration', 'hug'] as const;
export type ReactionType = (typeof reactionTypes)[number];

const attachmentSchema = z
  .object({ byte_size: z.number(), content_type: z.string(), checksum: z.string(), urls: z.object({ original: z.string() }) })
  .transform(({ byte_size, content_type, checksum, urls }) => ({ byteSize: byte_size, contentType: content_type, checksum, urls }));
/** A picture that is on the server. */
export type GroupAttachment = z.output<typeof attachmentSchema>;

const named = z
  .object({ id: z.number(), preferred_name: z.string() })
  .transform(({ id, preferred_name }) => ({ id, preferredName: preferred_name }));

const reactionSchema = z
  .object({ id: z.number(), member: named, reaction_type: z.enum(reactionTypes) })
  .transform(({ id, member, reaction_type }) => ({ id, member, reactionType: reaction_type }));

export const postSchema = (patientId: number) =>
  z
    .object({
      id: z.number(),
      created_at: z.string(),
      content: z.string().nullable(),
      feed_item_type: z.enum(['text_post', 'image_post']),
      post_type: z.string(),
      replies_count: z.number(),
      attachments: z.array(attachmentSchema),
      reactions: z.array(reactionSchema),
      views: z.array(z.object({ id: z.number(), member: named })).optional(),
      author: memberSchema,
    })
    .transform(({ id, created_at, content, feed_item_type, post_type, replies_count, attachments, reactions, views, author }) => ({
      id,
      type: feed_item_type,
      /** A server's time: show it with `Age`. */
      date: created_at,
      /** May hold mentions: show it with `MentionText`. */
      text: content,
      member: author,
      myPost: author.userId === patientId,
      /** For the analytics: written by the service when a member has done the day's exercises, by a member, or by the service itself. */
      postType: post_type === 'member_completed_daily_activities' ? 'AGC' : author.userId ? 'organic' : 'KV',
      attachments,
      reactions,
      views,
      commentsCount: replies_count,
    }));
export type GroupPost = z.output<ReturnType<typeof postSchema>>;

const promptSchema = z
  .object({ id: z.number(), feed_item_type: z.literal('presentation_prompt') })
  .transform(({ id, feed_item_type }) => ({ id, type: feed_item_type }));
/** Asks the patient to introduce themselves. */
export type GroupPresentationPrompt = z.output<typeof promptSchema>;

export type GroupFeedItem = GroupPost | GroupPresentationPrompt;
export const isGroupPost = <Item extends GroupFeedItem>(item: Item): item is Item & GroupPost => item.type !== 'presentation_prompt';

/** What this version of the app does not know. */
const unknownSchema = z.object({ id: z.number(), feed_item_type: z.string() }).transform(() => null);

export const feedSchema = (patientId: number) =>
  z.object({ items: z.array(z.union([postSchema(patientId), promptSchema, unknownSchema])) }).transform(({ items }) => items);

export const commentSchema = (patientId: number) =>
  z
    .object({
      id: z.number(),
      parent_id: z.number(),
      author: memberSchema,
      content: z.string(),
      created_at: z.string(),
      post_type: z.string(),
    })
    .transform(({ id, parent_id, author, content, created_at, post_type }) => ({
      id,
      /** The post that is commented on; posts have none. */
      parentId: parent_id,
      date: created_at,
      text: content,
      member: author,
      myPost: author.userId === patientId,
      postType: post_type,
    }));
export type GroupComment = z.output<ReturnType<typeof commentSchema>>;
export const isComment = (record: GroupPost | GroupComment): record is GroupComment => 'parentId' in record;
