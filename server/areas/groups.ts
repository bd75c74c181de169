import { Hono } from 'hono';
import { z } from 'zod';

import type { Account } from '../common/account.ts';
import { answer, type Call, done, type Env, number, readBody } from '../common/calls.ts';
import { now } from '../common/dates.ts';
import { dayCount } from '../common/plan.ts';
import { forbidden, invalid, notFound, Refusal } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { type Group, groupPost, type GroupPost } from '../data/groups.ts';

const thirtyDays = 30 * 86_400;
const postBody = z.object({ content: z.string().optional(), attachment_checksums: z.array(z.string()) });
const reactionBody = z.object({ reaction_type: z.enum(['like', 'celebration', 'hug']) });

export function groups(world: World) {
  const routes = new Hono<Env>();

  const nameOf = (group: Group, id: number) => {
    const preferred_name = group.members.find(member => member.id === id)?.first_name ?? '';
    return { id, preferred_name };
  };
  const avatarsOf = (member: Group['members'][number]) => world.accounts.get(member.id)?.user.avatars ?? member.avatars;
  function authorOf(group: Group, id: number | null) {
    const member = group.members.find(one => one.id === id);
    if (!member) return { first_name: 'Korvana', avatars: { small: null, medium: null, large: null } };
    return { id: member.id, first_name: member.first_name, avatars: avatarsOf(member) };
  }

  function postRecord(group: Group, post: GroupPost) {
    const { id, parentId, created_at, content, postType } = post;
    return {
      id,
      ...(parentId !== null && { parent_id: parentId }),
      created_at,
      content,
      feed_item_type: post.pictures.length > 0 ? 'image_post' : 'text_post',
      post_type: postType,
      replies_count: group.posts.filter(other => other.parentId === id).length,
      attachments: post.pictures.map(md5 => {
        const file = world.files.get(md5);
        return {
          byte_size: file?.byte_size ?? 0,
          content_type: file?.content_type ?? '',
          checksum: md5,
          urls: { original: `/storage/${md5}` },
        };
      }),
      likes: post.likes.map(memberId => ({ id: memberId, first_name: nameOf(group, memberId).preferred_name })),
      reactions: post.reactions.map(({ id: reactionId, memberId, reaction_type }) => ({
        id: reactionId,
        member: nameOf(group, memberId),
        reaction_type,
      })),
      views: post.views.map(memberId => ({ id: memberId, member: nameOf(group, memberId) })),
      author: authorOf(group, post.authorId),
    };
  }

  const groupRecord = ({ id, state, started_at, members, completedEarlier }: Group) => {
    const completions = members.map(member => {
      const account = world.accounts.get(member.id);
      return { member, ...(account ? dayCount(account) : { completed: member.completed, total: 3 }) };
    });
    return {
      id,
      state,
      started_at,
      duration: thirtyDays,
      activity_completion: {
        completed: completions.reduce((sum, one) => sum + one.completed, completedEarlier),
        goal: members.length * 12,
      },
      members: completions.map(({ member, completed, total }) => ({
        id: member.id,
        first_name: member.first_name,
        avatars: avatarsOf(member),
        daily_activity_completion: { completed, total },
      })),
    };
  };

  const membershipOf = (patient: Account) => {
    const id = patient.user.groups.membership?.id;
    for (const group of world.groups) {
      const membership = group.memberships.find(one => one.id === id);
      if (membership) return { group, membership };
    }
    return null;
  };
  /** The patient's own membership; somebody else's is refused. */
  function askedMembership(c: Call) {
    const id = number(c, 'membershipId');
    const own = membershipOf(c.var.patient);
    if (own?.membership.id === id) return own;
    throw world.groups.some(group => group.memberships.some(one => one.id === id)) ? forbidden() : notFound();
  }
  function askedGroup(c: Call) {
    const group = world.groups.find(one => one.id === number(c, 'groupId'));
    if (!group) throw notFound('no such group');
    if (membershipOf(c.var.patient)?.group !== group) throw forbidden();
    return group;
  }
  function askedPost(c: Call) {
    const id = number(c, 'postId');
    const group = world.groups.find(one => one.posts.some(post => post.id === id));
    const post = group?.posts.find(one => one.id === id);
    if (!group || !post) throw notFound('no such post');
    if (membershipOf(c.var.patient)?.group !== group) throw forbidden();
    return { group, post };
  }
  function ownPost(c: Call) {
    const found = askedPost(c);
    if (found.post.authorId !== c.var.patient.id) throw forbidden();
    return found;
  }
  async function readPost(c: Call) {
    const { content, attachment_checksums: pictures } = await readBody(c, postBody);
    if (!content && pictures.length === 0) throw invalid('a post needs a text or a picture');
    if (pictures.some(md5 => !world.files.get(md5)?.bytes)) throw invalid('a picture was never uploaded');
    return { content: content ?? null, pictures };
  }
  function leave(patient: Account, group: Group) {
    group.members = group.members.filter(member => member.id !== patient.id);
    group.memberships = group.memberships.filter(one => one.patientId !== patient.id);
    patient.user.groups = { eligibility: { eligible: true, reason: 'eligible' }, card_dismissed: patient.user.groups.card_dismissed };
  }

  routes.get('/web/groups/stats', c => {
    const ongoing = world.groups.filter(group => group.state === 'ongoing');
    return answer(c, {
      ongoing_count: ongoing.length,
      patients_in_ongoing_count: ongoing.reduce((sum, group) => sum + group.members.length, 0),
    });
  });

  routes.post('/web/groups/join', c => {
    const { patient } = c.var;
    const { user } = patient;
    if (!user.patient_profile.groups_tac_accepted_at || !user.groups.eligibility.eligible)
      throw new Refusal(403, 'not eligible, or the terms are not accepted');
    const group = world.groups.find(one => one.state === 'pending');
    if (!group) throw notFound('no group to join');
    const membership = { id: world.newId(), patientId: patient.id, showsPrompt: true };
    group.memberships.push(membership);
    group.members.push({ id: patient.id, first_name: user.preferred_name ?? user.first_name, avatars: user.avatars, completed: 0 });
    if (group.members.length >= 3) Object.assign(group, { state: 'ongoing', started_at: now() });
    user.groups = { ...user.groups, eligibility: { eligible: false, reason: 'member_of_a_group' }, membership: { id: membership.id } };
    return answer(c, groupRecord(group));
  });

  routes.get('/web/group/memberships/:membershipId{\\d+}', c => answer(c, { group: groupRecord(askedMembership(c).group) }));
  routes.patch('/web/group/memberships/:membershipId{\\d+}', async c => {
    const { group, membership } = askedMembership(c);
    const schema = z.object({
      presentation_prompt_visible: z.literal(false).optional(),
      dissolution_confirmed: z.literal(true).optional(),
    });
    const body = await readBody(c, schema);
    if (body.presentation_prompt_visible === false) membership.showsPrompt = false;
    if (body.dissolution_confirmed) leave(c.var.patient, group);
    return done(c);
  });
  routes.delete('/web/group/memberships/:membershipId{\\d+}', c => {
    leave(c.var.patient, askedMembership(c).group);
    return done(c);
  });
  routes.post('/web/groups/:groupId{\\d+}/dissolve', c => {
    askedGroup(c).state = 'dissolved';
    return done(c);
  });

  routes.get('/web/groups/:groupId{\\d+}/feed', c => {
    const group = askedGroup(c);
    const wanted = c.req.queries('feed_item_types[]') ?? [];
    const posts = group.posts.filter(post => post.parentId === null).map(post => postRecord(group, post));
    const membership = group.memberships.find(one => one.patientId === c.var.patient.id);
    const prompt = membership?.showsPrompt ? [{ id: membership.id, feed_item_type: 'presentation_prompt' }] : [];
    return answer(c, { items: [...prompt, ...posts].filter(item => wanted.length === 0 || wanted.includes(item.feed_item_type)) });
  });

  const newPost = (patient: Account, more: Partial<GroupPost>) =>
    groupPost(world.newId(), { authorId: patient.id, created_at: now(), ...more });
  routes.post('/web/groups/:groupId{\\d+}/posts', async c => {
    const group = askedGroup(c);
    group.posts.unshift(newPost(c.var.patient, await readPost(c)));
    return answer(c, {}, 201);
  });
  routes.put('/web/group/posts/:postId{\\d+}', async c => {
    const { post } = ownPost(c);
    Object.assign(post, await readPost(c));
    return done(c);
  });
  routes.delete('/web/group/posts/:postId{\\d+}', c => {
    const { group, post } = ownPost(c);
    group.posts = group.posts.filter(other => other !== post && other.parentId !== post.id);
    return done(c);
  });

  routes.post('/web/group/posts/:postId{\\d+}/likes', c => {
    const { post } = askedPost(c);
    post.likes = [...new Set([...post.likes, c.var.patient.id])];
    return done(c);
  });
  routes.delete('/web/group/posts/:postId{\\d+}/likes', c => {
    const { post } = askedPost(c);
    post.likes = post.likes.filter(id => id !== c.var.patient.id);
    return done(c);
  });
  const withoutOwn = (post: GroupPost, patient: Account) => post.reactions.filter(reaction => reaction.memberId !== patient.id);
  routes.post('/web/group/posts/:postId{\\d+}/reactions', async c => {
    const { post } = askedPost(c);
    const { reaction_type } = await readBody(c, reactionBody);
    post.reactions = [...withoutOwn(post, c.var.patient), { id: world.newId(), memberId: c.var.patient.id, reaction_type }];
    return done(c);
  });
  routes.delete('/web/group/posts/:postId{\\d+}/reactions', c => {
    const { post } = askedPost(c);
    post.reactions = withoutOwn(post, c.var.patient);
    return done(c);
  });
  routes.post('/web/group/posts/:postId{\\d+}/views', c => {
    const { post } = askedPost(c);
    post.views = [...new Set([...post.views, c.var.patient.id])];
    return done(c);
  });
  routes.post('/web/group/posts/:postId{\\d+}/abuse_reports', c => {
    askedPost(c);
    return answer(c, {}, 201);
  });

  routes.get('/web/group/posts/:postId{\\d+}/replies', c => {
    const { group, post } = askedPost(c);
    return answer(
      c,
      group.posts
        .filter(other => other.parentId === post.id)
        .map(comment => ({
          id: comment.id,
          parent_id: post.id,
          author: authorOf(group, comment.authorId),
          content: comment.content ?? '',
          created_at: comment.created_at,
          post_type: comment.postType,
        })),
    );
  });
  routes.post('/web/group/posts/:postId{\\d+}/replies', async c => {
    const { group, post } = askedPost(c);
    const { content } = await readBody(c, z.object({ content: z.string().min(1) }));
    group.posts.unshift(newPost(c.var.patient, { parentId: post.id, content, postType: 'comment' }));
    return answer(c, {}, 201);
  });

  return routes;
}
