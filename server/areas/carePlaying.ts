import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import { z } from 'zod';

import { answer, done, type Env, number, readBody } from '../common/calls.ts';
import { callerLeaves } from '../common/callRooms.ts';
import { daysFromNow, now } from '../common/dates.ts';
import { addMessage } from '../common/messages.ts';
import { addInvoice, currentSubscription } from '../common/payments.ts';
import { conflict, notFound } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { activityMembers, appointmentMembers, assignmentMembers } from '../data/conversations.ts';
import { groupPost } from '../data/groups.ts';
import type { Appointment, CallRecord } from '../data/records.ts';
import { appointmentIn } from '../data/stories.ts';
import { messageRecord } from './chat.ts';

const callState = z.enum(['created', 'ringing', 'ongoing', 'completed', 'missed', 'rejected']);
const groupEvent = z.object({
  kind: z.enum(['post', 'comment', 'reaction', 'start', 'dissolve']),
  member: z.int().optional(),
  post: z.int().optional(),
  content: z.string().optional(),
  picture: z.boolean().optional(),
  reaction_type: z.enum(['like', 'celebration', 'hug']).default('like'),
});

/** Lets tests play the other side: the physiotherapist, the payment provider and the other members of a group. */
export function carePlaying(world: World) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();

  routes.post('/dev/patients/:id/messages', async c => {
    const patient = world.account(number(c, 'id'));
    const schema = z.looseObject({ type: z.string().default('text'), body: z.string().nullish(), about_activity: z.int().optional() });
    const { type: wanted, body = 'Hej!', about_activity, ...given } = await readBody(c, schema);
    const type = about_activity === undefined ? wanted : 'activity';
    const comment = patient.comments.find(one => one.activityId === about_activity)?.text ?? '';
    const usual: Record<string, Record<string, unknown>> = {
      activity: activityMembers(comment, patient.plan.week.week_number, 'Stand up from a chair'),
      appointment: appointmentMembers(patient, newId(), daysFromNow(2)),
      patient_assignment_change: assignmentMembers('assignment_started'),
    };
    const message = addMessage(patient, newId, type, {
      body: type === 'text' || type === 'activity' ? body : null,
      members: { ...usual[type], ...given },
    });
    return answer(c, messageRecord(patient, message));
  });

  routes.post('/dev/patients/:id/calls', async c => {
    const patient = world.account(number(c, 'id'));
    const schema = z.object({
      kind: z.enum(['video', 'voice']),
      state: z.enum(['ringing', 'missed']).default('ringing'),
      minutes_ago: z.number().default(0),
    });
    const { kind, state, minutes_ago } = await readBody(c, schema);
    const call: CallRecord = {
      id: newId(),
      token: randomUUID(),
      identifier: `call-${randomUUID()}`,
      state,
      created_at: daysFromNow(-minutes_ago / 1440),
      acknowledged_missed_at: null,
      caller: { present: true, microphone: true, camera: kind === 'video' },
      seenAt: null,
    };
    patient.calls[kind].push(call);
    return answer(c, kind === 'voice' ? { id: call.id, identifier: call.identifier } : { id: call.id });
  });

  routes.patch('/dev/calls/:kind{video|voice}/:callId{\\d+}', async c => {
    const kind = c.req.param('kind') === 'video' ? 'video' : 'voice';
    const call = [...world.accounts.values()].flatMap(account => account.calls[kind]).find(one => one.id === number(c, 'callId'));
    if (!call) throw notFound('no such call');
    const side = z.boolean().optional();
    const body = await readBody(
      c,
      z.object({ state: callState.optional(), caller_present: side, caller_microphone: side, caller_camera: side }),
    );
    if (body.state) call.state = body.state;
    if (body.caller_microphone !== undefined) call.caller.microphone = body.caller_microphone;
    if (body.caller_camera !== undefined) call.caller.camera = body.caller_camera;
    if (body.caller_present === false) callerLeaves(call);
    else if (body.caller_present) call.caller.present = true;
    return done(c);
  });

  routes.post('/dev/patients/:id/appointments', async c => {
    const patient = world.account(number(c, 'id'));
    const given = (await readBody(c, z.record(z.string(), z.unknown()))) as Partial<Appointment>;
    const appointment = appointmentIn(1, given.id ?? newId(), given);
    patient.appointments.push(appointment);
    return answer(c, appointment);
  });

  routes.post('/dev/patients/:id/invoices', async c => {
    const patient = world.account(number(c, 'id'));
    const schema = z.object({
      payment_intent_status: z.enum(['requires_payment_method', 'requires_action']),
      total: z.int().positive().default(19_900),
    });
    const { payment_intent_status, total } = await readBody(c, schema);
    const subscription = currentSubscription(patient);
    if (!subscription) throw conflict('the patient has no subscription');
    addInvoice(patient, subscription, total);
    const intent = patient.payments.intents.at(-1);
    if (intent) Object.assign(intent, { status: payment_intent_status, method: patient.payments.methods[0]?.id ?? null });
    subscription.status = 'past_due';
    patient.user.patient_profile.stripe_subscription_status = 'past_due';
    return done(c);
  });

  routes.post('/dev/groups/:groupId{\\d+}/events', async c => {
    const group = world.groups.find(one => one.id === number(c, 'groupId'));
    if (!group) throw notFound('no such group');
    const { kind, post: postId, reaction_type, ...event } = await readBody(c, groupEvent);
    const memberId = event.member ?? group.members[0]?.id ?? 0;
    const post = group.posts.find(one => (postId === undefined ? one.parentId === null : one.id === postId));
    if (kind === 'start') Object.assign(group, { state: 'ongoing', started_at: now() });
    else if (kind === 'dissolve') group.state = 'dissolved';
    else if (kind === 'reaction') {
      if (!post) throw notFound('no such post');
      post.reactions = [...post.reactions.filter(one => one.memberId !== memberId), { id: newId(), memberId, reaction_type }];
    } else {
      if (kind === 'comment' && !post) throw notFound('no such post');
      const content = event.content ?? (event.picture ? null : 'Hej!');
      const pictures = event.picture ? [world.samplePicture()] : [];
      const asComment = kind === 'comment' && { parentId: post?.id ?? null, postType: 'comment' };
      group.posts.unshift(groupPost(newId(), { authorId: memberId, created_at: now(), content, pictures, ...asComment }));
    }
    return done(c);
  });

  return routes;
}
