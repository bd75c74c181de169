import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** A module as Metro writes it: its number comes before its last argument, which names what it needs. */
const module = /,(\d+),(\[[^\]]*\]|\{.*\})\);?\s*(?:\/\/#.*\s*)*$/;

function read(text) {
  const [, id, needs] = module.exec(text) ?? [];
  if (!id) throw new Error(`Metro writes its modules in a new way: ${text.slice(0, 200)} …`);
  const { paths = {}, ...others } = JSON.parse(needs); // those with a path are fetched later
  return { id: Number(id), text, needs: Object.values(others).filter(other => !(other in paths)) };
}

/**
 * Metro puts all code that two or more screens share into one file, which grows with every feature. Today is opened first and
 * needs a part of it: that becomes a file of its own. Gives the names of both files, Today's first.
 */
export function splitSharedCode(folder, firstScreens) {
  const files = readdirSync(folder).filter(name => name.endsWith('.js') && !name.startsWith('__expo-metro-runtime'));
  const modulesOf = name =>
    readFileSync(join(folder, name), 'utf8')
      .split(/^(?=__d\()/m)
      .map(read);
  const shared = files.find(name => name.startsWith('__common'));
  const sharedModules = modulesOf(shared);
  const byId = new Map(sharedModules.map(one => [one.id, one]));

  const needed = new Set();
  const follow = ({ needs }) => {
    for (const one of needs.map(id => byId.get(id))) {
      if (!one || needed.has(one)) continue;
      needed.add(one);
      follow(one);
    }
  };
  for (const screen of firstScreens) modulesOf(files.find(name => name.startsWith(`${screen}-`))).forEach(follow);

  rmSync(join(folder, shared));
  return [sharedModules.filter(one => needed.has(one)), sharedModules.filter(one => !needed.has(one))].map(modules => {
    const code = modules.map(({ text }) => text).join('');
    const name = `shared-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, name), code);
    return name;
  });
}
