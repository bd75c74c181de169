import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Modules that the same screens share get a file of their own from this size on, in characters. */
const worthItsOwnFile = 20_000;

/** How Metro ends a module: its number, then the numbers of what it needs, and where its `import()` finds them. */
const ending = /,(\d+),(\[[^\]]*\]|\{.*\})\);?\s*(?:__r\(\d+\);?\s*)*(?:\/\/#.*\s*)*$/;
const fetching = /(\w+)\[(\d+)\],\1\.paths/g;

function read(text) {
  const [, id, list] = ending.exec(text) ?? [];
  if (!id) throw new Error(`Metro writes its modules in a new way: ${text.slice(0, 200)} …`);
  const { paths = {}, ...others } = JSON.parse(list);
  const fetched = new Set([...text.matchAll(fetching)].map(([, , place]) => place));
  return {
    id: Number(id),
    text,
    needs: Object.keys(others).flatMap(place => (fetched.has(place) ? [] : others[place])),
    fetches: [...fetched].map(place => ({ id: others[place], file: paths[others[place]] ?? '' })),
  };
}

/**
 * Metro puts all code that two or more screens share into one file, which grows with every feature. This splits it into what the
 * first screens need, what only a few others share, and the rest. Gives each new file with the modules whose `import()` needs it.
 */
export function splitSharedCode(folder, firstScreens) {
  const files = readdirSync(folder).filter(name => name.endsWith('.js') && !name.startsWith('__expo-metro-runtime'));
  const sharedFile = files.find(name => name.startsWith('__common'));
  if (!sharedFile) throw new Error('Metro names the file of shared code in a new way');
  const modulesOf = name =>
    readFileSync(join(folder, name), 'utf8')
      .split(/^(?=__d\()/m)
      .filter(text => text.startsWith('__d('))
      .map(read);
  const shared = modulesOf(sharedFile);
  const screens = files.filter(name => name !== sharedFile).flatMap(modulesOf);
  const byId = new Map([...screens, ...shared].map(one => [one.id, one]));
  const fetched = new Map([...byId.values()].flatMap(one => one.fetches.map(({ id, file }) => [id, file])));
  const isFirst = id => firstScreens.some(name => fetched.get(id).includes(`/${name}-`));
  for (const name of firstScreens)
    if (![...fetched.values()].some(file => file.includes(`/${name}-`))) throw new Error(`Metro wrote no file for ${name}`);

  const users = new Map(shared.map(({ id }) => [id, []]));
  for (const user of fetched.keys()) {
    const seen = new Set();
    const follow = id => {
      if (seen.has(id) || !byId.has(id)) return;
      seen.add(id);
      users.get(id)?.push(user);
      byId.get(id).needs.forEach(follow);
    };
    follow(user);
  }

  const usersOf = ({ id }) => users.get(id).join();
  const sizes = new Map();
  for (const one of shared) sizes.set(usersOf(one), (sizes.get(usersOf(one)) ?? 0) + one.text.length);
  const groups = new Map();
  for (const one of shared) {
    const others = sizes.get(usersOf(one)) < worthItsOwnFile ? 'others' : usersOf(one);
    const group = users.get(one.id).some(isFirst) ? 'first' : others;
    groups.set(group, [...(groups.get(group) ?? []), one]);
  }

  rmSync(join(folder, sharedFile));
  return [...groups.values()].map(modules => {
    const code = modules.map(({ text }) => text).join('');
    const name = `shared-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, name), code);
    return { name, users: [...new Set(modules.flatMap(({ id }) => users.get(id)))] };
  });
}
