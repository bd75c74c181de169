import { Hono } from 'hono';
import { z } from 'zod';

import { answer, done, type Env } from '../common/calls.ts';
import { invalid, notFound, Refusal } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { enterRoom } from '../common/callRooms.ts';

const semver = z.string().regex(/^\d+\.\d+\.\d+$/);
const isOlder = (one: string, other: string) => one.localeCompare(other, 'en', { numeric: true }) < 0;

/** The status page, the stores and the vendors' services that the app asks. */
export function standIns(world: World) {
  const routes = new Hono<Env>();

  routes.get('/api/v2/components.json', c =>
    answer(c, { components: Object.entries(world.settings.component_status).map(([id, status]) => ({ id, status })) }),
  );
  routes.get('/api/v2/incidents/unresolved.json', c => answer(c, { incidents: world.settings.incidents }));

  routes.post('/web/app_version_checks', c => {
    const version = c.req.header('kv-app-version');
    if (version && isOlder(version, world.settings.lowest_version)) throw new Refusal(426, 'the app is too old');
    return done(c);
  });

  routes.get('/stand-in/store_version', c => {
    const installed = semver.safeParse(c.req.query('installed'));
    if (!installed.success) throw invalid('installed is no version');
    const version = world.settings.store_version ?? installed.data;
    return answer(c, { version, needsUpdate: isOlder(installed.data, version) });
  });
  routes.get('/stand-in/remote_config', c => answer(c, world.settings.remote_config));
  routes.get('/stand-in/experiments', c => answer(c, world.settings.experiments));
  routes.get('/stand-in/call_rooms/:token', c => {
    const call = enterRoom(world, c.req.param('token'));
    if (!call) throw notFound('no such call');
    const { present, microphone, camera } = call.caller;
    return answer(c, {
      open: call.state === 'ongoing',
      caller_present: present,
      caller_microphone: microphone,
      caller_camera: camera,
      caller_video_url: '/media/caller.mp4',
    });
  });

  return routes;
}
