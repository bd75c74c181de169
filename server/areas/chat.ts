import { Hono } from 'hono';
import { z } from 'zod';

import type { Account } from '../common/account.ts';
import { answer, done, type Env, number, readBody } from '../common/calls.ts';
import { now } from '../common/dates.ts';
import { addMessage } from '../common/messages.ts';
import { Refusal } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import type { StoredMessage } from '../data/records.ts';
import { therapistAvatars, therapistId, therapistName } from '../data/therapists.ts';

const therapist = { id: therapistId, ...therapistName, preferred_name: therapistName.first_name, avatar: therapistAvatars.small };

export function messageRecord({ user }: Account, { fromPatient, members, ...message }: StoredMessage) {
  const { id, first_name, last_name, preferred_name, avatars } = user;
  const patient = { id, first_name, last_name, preferred_name: preferred_name ?? first_name, avatar: avatars.small };
  return { ...message, from: fromPatient ? patient : therapist, to: fromPatient ? therapist : patient, ...members };
}

export function chat(world: World) {
  const routes = new Hono<Env>();

  routes.get('/web/users/:id/conversations', c => {
    const { patient } = c.var;
    const before = Number(c.req.query('page[before]') ?? Infinity);
    const limit = Number(c.req.query('page[limit]') ?? 15);
    return answer(
      c,
      patient.messages
        .filter(message => message.id < before)
        .slice(0, limit)
        .map(message => messageRecord(patient, message)),
    );
  });

  routes.get('/web/users/:id/unread_messages_count', c =>
    answer(c, { count: c.var.patient.messages.filter(message => !message.fromPatient && !message.read_at).length }),
  );

  routes.put('/web/messages/:messageId{\\d+}/read', c => {
    const { patient } = c.var;
    const read = world.owned(patient, account => account.messages.find(message => message.id === number(c, 'messageId')));
    for (const message of patient.messages) if (!message.fromPatient && message.id <= read.id) message.read_at ??= now();
    return done(c);
  });

  routes.post('/web/messages', async c => {
    const { patient } = c.var;
    const { to, body } = await readBody(c, z.object({ to: z.int(), body: z.string() }));
    const { messages_disabled, physical_examination_pending, therapist_id } = patient.user.patient_profile;
    if (to !== therapist_id) throw new Refusal(403, 'this is not your physiotherapist');
    if (messages_disabled || physical_examination_pending) throw new Refusal(403, 'the chat is closed');
    addMessage(patient, () => world.newId(), 'text', { body, fromPatient: true });
    return done(c);
  });

  return routes;
}
