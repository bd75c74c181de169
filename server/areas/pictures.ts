import { createHash } from 'node:crypto';

import { Hono } from 'hono';
import { z } from 'zod';

import { answer, done, type Env, readBody } from '../common/calls.ts';
import { invalid, notFound, Refusal } from '../common/refusal.ts';
import type { World } from '../common/world.ts';

const largestPicture = 20 * 1024 * 1024;
const pictureType = z.enum(['image/jpeg', 'image/png', 'image/gif', 'image/webp', 'image/heic']);
const checksum = (bytes: Uint8Array) => createHash('md5').update(bytes).digest('hex');

/** The pictures that patients upload, for their posts and of themselves. */
export function pictures(world: World) {
  const routes = new Hono<Env>();

  routes.put('/web/group/post_attachment_urls/:md5{[0-9a-f]{32}}', async c => {
    const { byte_size, content_type } = await readBody(
      c,
      z.object({ byte_size: z.int().positive().max(largestPicture), content_type: pictureType }),
    );
    const md5 = c.req.param('md5');
    const file = world.files.get(md5) ?? { byte_size, content_type, bytes: null };
    world.files.set(md5, file);
    return answer(c, {
      s3_url: `/storage/${md5}`,
      s3_headers: {
        'Content-Disposition': `inline; filename="${md5}"`,
        'Content-MD5': Buffer.from(md5, 'hex').toString('base64'),
        'Content-Type': file.content_type,
      },
      uploaded: file.bytes !== null,
    });
  });

  routes.post('/web/users/avatar', async c => {
    const { file } = await c.req.parseBody();
    if (!file || typeof file === 'string' || Array.isArray(file)) throw new Refusal(400, 'file is missing');
    const type = pictureType.safeParse(file.type);
    if (!type.success || file.size > largestPicture) throw invalid('this is no picture of at most 20 MB');
    const bytes = new Uint8Array(await file.arrayBuffer());
    const md5 = checksum(bytes);
    world.files.set(md5, { byte_size: bytes.length, content_type: type.data, bytes });
    const url = `/storage/${md5}`;
    c.var.patient.user.avatars = { small: url, medium: url, large: url };
    return answer(c, { status: 'success', avatar: { url, large_avatar: { url }, medium_avatar: { url }, small_avatar: { url } } });
  });

  routes.put('/storage/:md5', async c => {
    const md5 = c.req.param('md5');
    const file = world.files.get(md5);
    if (!file) throw notFound('nobody has asked for this address');
    const bytes = new Uint8Array(await c.req.arrayBuffer());
    if (checksum(bytes) !== md5) throw new Refusal(400, 'the bytes have another checksum');
    Object.assign(file, { bytes, byte_size: bytes.length });
    return done(c);
  });
  routes.get('/storage/:md5', c => {
    const file = world.files.get(c.req.param('md5'));
    if (!file?.bytes) throw notFound('no such picture');
    return c.body(file.bytes, 200, { 'content-type': file.content_type, 'x-content-type-options': 'nosniff' });
  });

  return routes;
}
