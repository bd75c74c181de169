import { Hono } from 'hono';
import { z } from 'zod';

import { answer, type Call, done, type Env, number, readBody } from '../common/calls.ts';
import { settled } from '../common/callRooms.ts';
import { now } from '../common/dates.ts';
import { notFound } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import type { CallRecord } from '../data/records.ts';
import { therapistAvatars, therapistName } from '../data/therapists.ts';

const caller = {
  caller_first_name: therapistName.first_name,
  caller_last_name: therapistName.last_name,
  caller_avatar_url: therapistAvatars.medium,
};
const videoCall = ({ id, token, state, created_at, acknowledged_missed_at }: CallRecord) => ({
  ...caller,
  call: { id, receiver_token: token, state, created_at, acknowledged_missed_at },
});
const voiceCall = ({ id, identifier, state }: CallRecord) => ({ ...caller, call: { id, identifier, state } });

export function calls(world: World) {
  const routes = new Hono<Env>();

  function last(c: Call, kind: 'video' | 'voice') {
    const call = settled(c.var.patient.calls[kind].at(-1));
    if (!call) throw notFound('never called');
    return call;
  }
  const asked = (c: Call, kind: 'video' | 'voice') =>
    world.owned(c.var.patient, account => settled(account.calls[kind].find(({ id }) => id === number(c, 'callId'))));
  const reject = (c: Call, kind: 'video' | 'voice') => {
    const call = asked(c, kind);
    if (call.state === 'ringing' || call.state === 'created') call.state = 'rejected';
    return done(c);
  };

  routes.get('/web/video_calls/last_call', c => answer(c, videoCall(last(c, 'video'))));
  routes.post('/web/video_calls/:callId{\\d+}/reject', c => reject(c, 'video'));
  routes.post('/web/video_calls/:callId{\\d+}/acknowledge_missed', c => {
    asked(c, 'video').acknowledged_missed_at ??= now();
    return done(c);
  });

  routes.get('/web/app_to_app_calls/last_call', c => answer(c, voiceCall(last(c, 'voice'))));
  routes.get('/web/app_to_app_calls/:callId{\\d+}', c => answer(c, voiceCall(asked(c, 'voice'))));
  routes.post('/web/app_to_app_calls/:callId{\\d+}/reject', c => reject(c, 'voice'));
  routes.post('/web/app_to_app_calls/token', async c => {
    const { identifier } = await readBody(c, z.object({ identifier: z.string() }));
    const call = world.owned(c.var.patient, account => account.calls.voice.find(one => one.identifier === identifier));
    return answer(c, { token: call.token });
  });

  return routes;
}
