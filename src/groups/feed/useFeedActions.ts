import { useQueryClient } from '@tanstack/react-query';

import { sendOnce } from '@/core/server/sendOnce';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { files } from '@/platform/files';
import type { Photo } from '@/platform/photos/types';

import { ImagePickerError, NoGroupError } from '../errors';
import type { Group } from '../group';
import { commentForm, commentsKey, feedKey, groupKey } from '../keys';
import { isGroupPost, type GroupAttachment, type GroupComment, type GroupFeedItem, type GroupPost, type ReactionType } from '../post';
import * as requests from '../requests';
import type { FeedItem, GroupFeed } from './feed';

const events = AnalyticEvents.GROUPS;

interface NewPost {
  /** The key under which the editor keeps the text. */
  form: string;
  /** With mentions as markup. A picture needs no text. */
  text?: string;
  photos?: readonly Photo[];
}

async function checksumOf({ uri }: Photo) {
  try {
    return await files.md5(uri);
  } catch (error) {
    throw new ImagePickerError('picture cannot be read', undefined, undefined, error);
  }
}

/**
 * What the patient can do in the group. Each promise resolves once the server has accepted the action. The feed and the comments are then
 * fetched in the background: if that fails, the action still counts as done. Every rejection is an `AsyncError`.
 */
export function useFeedActions() {
  const { api, escalateError } = useApi();
  const client = useQueryClient();
  const { id: patientId, groups } = useUser();

  const membershipId = groups.membership?.id;
  function runningGroupId() {
    const group = client.getQueryData<Group | null>(groupKey(patientId));
    if (!group || group.state === 'dissolved' || !membershipId) throw new NoGroupError();
    return group.groupId;
  }

  function refresh() {
    void client.invalidateQueries({ queryKey: feedKey(patientId) });
    void client.invalidateQueries({ queryKey: commentsKey(patientId) });
  }

  /** Uploads the pictures that are new, and returns all of them as attachments. */
  const upload = (pictures: readonly (Photo | GroupAttachment)[]) =>
    Promise.all(
      pictures.map(async (picture): Promise<GroupAttachment> => {
        if ('checksum' in picture) return picture;
        const checksum = await checksumOf(picture);
        await requests.uploadPicture(api, checksum, picture);
        return { checksum, byteSize: picture.fileSize, contentType: picture.type, urls: { original: picture.uri } };
      }),
    );

  return {
    async createPost({ form, text, photos = [] }: NewPost) {
      runningGroupId();
      const attachment_checksums = (await upload(photos)).map(({ checksum }) => checksum);
      const groupId = runningGroupId(); // it may have ended during a long upload
      const pictures = attachment_checksums.join();
      const isSame = (item: GroupFeedItem) =>
        isGroupPost(item) &&
        item.myPost &&
        (item.text ?? '') === (text ?? '') &&
        item.attachments.map(({ checksum }) => checksum).join() === pictures;
      await sendOnce(client, {
        form,
        what: `${pictures} ${text}`,
        held: client.getQueryData<GroupFeed>([...feedKey(patientId), groupId])?.feedItems,
        findSame: async () => (await requests.getFeed(api, patientId, groupId)).filter(isSame),
        send: () => requests.createPost(api, groupId, { content: text, attachment_checksums }),
      });
      refresh();
    },
    /** The patient has introduced themselves, and is no longer asked to. */
    async hidePresentationPrompt() {
      if (!membershipId) return;
      try {
        await requests.saveMembership(api, membershipId, { presentation_prompt_visible: false });
        refresh();
      } catch (error) {
        escalateError(error, null);
      }
    },

    /** Also for comments. Pictures that are not named are taken away. */
    async editPost(id: number, text: string | undefined, attachments: readonly (Photo | GroupAttachment)[] = []) {
      const pictures = await upload(attachments);
      await requests.editPost(api, id, { content: text, attachment_checksums: pictures.map(({ checksum }) => checksum) });
      // Before the lists are fetched: on a slow line, another edit would start from the old text and picture.
      client.setQueriesData<readonly GroupComment[]>({ queryKey: commentsKey(patientId) }, held =>
        held?.map(one => (one.id === id ? { ...one, text: text ?? '' } : one)),
      );
      const change = (one: FeedItem) => (isGroupPost(one) && one.id === id ? { ...one, text: text ?? null, attachments: pictures } : one);
      client.setQueriesData<GroupFeed>(
        { queryKey: feedKey(patientId) },
        held => held && { ...held, feedItems: held.feedItems.map(change) },
      );
      refresh();
    },

    /** Also for comments. */
    async deletePost(id: number) {
      await requests.deletePost(api, id);
      client.setQueriesData<readonly GroupComment[]>({ queryKey: commentsKey(patientId) }, held => held?.filter(one => one.id !== id));
      refresh();
    },

    async addReaction({ id, postType }: GroupPost, reactionType: ReactionType) {
      analytics.track(events.POST_LIKED, { label: postType, reactionType });
      await requests.addReaction(api, id, reactionType);
      refresh();
    },

    async removeReaction({ id, postType }: GroupPost, reactionType: ReactionType) {
      analytics.track(events.POST_UNLIKED, { label: postType, reactionType });
      await requests.removeReaction(api, id);
      refresh();
    },

    async reportPost(id: number, isComment: boolean) {
      analytics.track(isComment ? events.REPORTED_COMMENT : events.REPORTED_POST);
      await requests.reportPost(api, id);
      analytics.screen('ReportConfirmation');
    },

    async createComment(postId: number, content: string) {
      await sendOnce(client, {
        form: commentForm(postId),
        what: content,
        held: client.getQueryData<readonly GroupComment[]>([...commentsKey(patientId), postId]),
        findSame: async () =>
          ((await requests.getComments(api, patientId, postId)) ?? []).filter(({ myPost, text }) => myPost && text === content),
        send: () => requests.createComment(api, postId, content),
      });
      refresh();
    },
  };
}
