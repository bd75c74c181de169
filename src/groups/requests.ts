import { z } from 'zod';

import { AssertStatus, schemaResponseHandler, StatusCode } from '@/core/server/answers';
import type { Api, ResponseHandler } from '@/core/server/api';
import { UnexpectedResponse, UnexpectedStatus } from '@/core/server/errors';
import { untilAnswered, uploadWithinMs } from '@/core/server/httpRequest';
import { path } from '@/core/server/path';
import { trace } from '@/core/telemetry/trace';
import { files } from '@/platform/files';
import type { Photo } from '@/platform/photos/types';

import { groupSchema, groupStatsSchema } from './group';
import { instantOf } from './groupDates';
import { commentSchema, feedSchema, type GroupComment, type ReactionType } from './post';

const forbidden = 403;
/** How the server answers for what is no longer there. */
const gone = [StatusCode.NotFound, forbidden];

/** Returns `instead` for these statuses, and leaves all others to the handler. */
const unless =
  <T, U>(statuses: readonly number[], instead: U, handler: ResponseHandler<T>): ResponseHandler<T | U> =>
  answer =>
    statuses.includes(answer.status) ? instead : handler(answer);

/** Null: the patient is no longer in it. */
export const getGroup = (api: Api, patientId: number, membershipId: number) =>
  api(
    path`group/memberships/${membershipId}`,
    { method: 'GET' },
    unless(gone, null, schemaResponseHandler(z.object({ group: groupSchema(patientId) }).transform(({ group }) => group))),
  );

/** Null: there is no group to join. */
export const joinGroup = (api: Api, patientId: number) =>
  api('groups/join', { method: 'POST' }, unless([StatusCode.NotFound], null, schemaResponseHandler(groupSchema(patientId))));

interface MembershipChange {
  presentation_prompt_visible?: false;
  dissolution_confirmed?: true;
}
/** A membership that no longer exists is no failure: the answer to an earlier press may have been lost. */
export const saveMembership = (api: Api, membershipId: number, body: MembershipChange) =>
  api(path`group/memberships/${membershipId}`, { method: 'PATCH', body }, unless(gone, undefined, AssertStatus.OK));

export const leaveGroup = (api: Api, membershipId: number) =>
  api(path`group/memberships/${membershipId}`, { method: 'DELETE' }, unless(gone, undefined, AssertStatus.OK));

/** For developers. */
export const dissolveGroup = (api: Api, groupId: number) => api(path`groups/${groupId}/dissolve`, { method: 'POST' }, AssertStatus.OK);

export const getStats = (api: Api) => api('groups/stats', { method: 'GET' }, schemaResponseHandler(groupStatsSchema));

/** Newest first. */
export const getFeed = (api: Api, patientId: number, groupId: number) =>
  api(
    path`groups/${groupId}/feed`,
    { method: 'GET', query: { 'feed_item_types[]': ['image_post', 'presentation_prompt', 'text_post'] } },
    unless(gone, [], async answer => {
      const items = await schemaResponseHandler(feedSchema(patientId))(answer);
      const known = items.filter(item => item !== null);
      trace('groups', `got ${items.length} items, ${known.length} are supported`);
      return known;
    }),
  );

/** A picture needs no text. */
interface PostBody {
  content?: string;
  attachment_checksums: string[];
}
export const createPost = (api: Api, groupId: number, body: PostBody) =>
  api(path`groups/${groupId}/posts`, { method: 'POST', body }, AssertStatus.Created);

/** Takes comments too, as all calls below "group/posts" do. */
export const editPost = (api: Api, id: number, body: PostBody) => api(path`group/posts/${id}`, { method: 'PUT', body }, AssertStatus.OK);

export const deletePost = (api: Api, id: number) =>
  api(path`group/posts/${id}`, { method: 'DELETE' }, unless([StatusCode.NotFound], undefined, AssertStatus.OK));

/** Replaces the patient's earlier reaction. */
export const addReaction = (api: Api, id: number, reaction_type: ReactionType) =>
  api(path`group/posts/${id}/reactions`, { method: 'POST', body: { reaction_type } }, AssertStatus.OK);

export const removeReaction = (api: Api, id: number) => api(path`group/posts/${id}/reactions`, { method: 'DELETE' }, AssertStatus.OK);

export const markPostSeen = (api: Api, id: number) => api(path`group/posts/${id}/views`, { method: 'POST' }, AssertStatus.OK);

export const reportPost = (api: Api, id: number) => api(path`group/posts/${id}/abuse_reports`, { method: 'POST' }, AssertStatus.Created);

/** Newest first. Null: the post is gone. */
export const getComments = (api: Api, patientId: number, postId: number) =>
  api(
    path`group/posts/${postId}/replies`,
    { method: 'GET' },
    unless([StatusCode.NotFound], null, schemaResponseHandler(z.array(commentSchema(patientId)).transform(newestFirst))),
  );

const newestFirst = (comments: GroupComment[]) => comments.sort((a, b) => instantOf(b.date) - instantOf(a.date));

export const createComment = (api: Api, postId: number, content: string) =>
  api(path`group/posts/${postId}/replies`, { method: 'POST', body: { content } }, AssertStatus.Created);

const uploadSchema = z.object({
  s3_url: z.string(),
  s3_headers: z.object({ 'Content-Disposition': z.string(), 'Content-MD5': z.string(), 'Content-Type': z.string() }),
  uploaded: z.boolean(),
});

/** Uploads a picture, unless the server has it already. */
export async function uploadPicture(api: Api, checksum: string, { uri, fileSize, type }: Photo) {
  const body = { byte_size: fileSize, content_type: type };
  const { s3_url, s3_headers, uploaded } = await api(
    path`group/post_attachment_urls/${checksum}`,
    { method: 'PUT', body },
    schemaResponseHandler(uploadSchema),
  );
  if (uploaded) return;
  trace('groups', 'uploading attachment', 'debug', { checksum, fileSize });
  const status = await untilAnswered(uploadWithinMs, () => files.upload(uri, s3_url, s3_headers));
  if (status === StatusCode.NotFound) throw new UnexpectedResponse('Upload URL not found');
  if (status !== StatusCode.OK) throw new UnexpectedStatus(status, StatusCode.OK, 'upload');
}

export async function uploadProfilePicture(api: Api, { uri, fileName, fileSize, type }: Photo) {
  trace('groups-profile', 'uploading', 'debug', { fileSize });
  const form = new FormData();
  await files.append(form, 'file', { uri, name: fileName, type });
  await api('users/avatar', { method: 'POST', body: form }, schemaResponseHandler(z.object({ status: z.string() })));
}
