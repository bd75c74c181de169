import { readdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';

const ways = { '.br': promisify(brotliCompress), '.gz': promisify(gzip) };

/** Lays a copy in brotli and one in gzip beside each script: made once, they can be as small as possible. */
export function compressScripts(folder) {
  const files = readdirSync(folder).filter(name => name.endsWith('.js'));
  const compress = async (name, [ending, way]) => writeFile(join(folder, name + ending), await way(await readFile(join(folder, name))));
  return Promise.all(files.flatMap(name => Object.entries(ways).map(way => compress(name, way))));
}
