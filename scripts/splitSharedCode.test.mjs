import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { splitSharedCode } from './splitSharedCode.mjs';

/** A module as Metro writes it in a finished page. `needs` are run with it, `fetches` come later through `import()`. */
function written(id, needs = [], fetches = {}, size = 0) {
  const later = Object.entries(fetches);
  const imports = later.map((_, index) => `n(r[0])(r[${needs.length + index}],r.paths)`);
  const places = [...needs, ...later.map(([other]) => Number(other))].map((other, index) => [index, other]);
  const paths = Object.fromEntries(later.filter(([, file]) => file));
  const list = later.length ? JSON.stringify({ ...Object.fromEntries(places), paths }) : JSON.stringify(needs);
  return `__d(function(g,n,i,a,m,e,r){${imports.join()}${' '.repeat(size)}},${id},${list});`;
}

function build(files) {
  const folder = mkdtempSync(join(tmpdir(), 'build-'));
  for (const [name, modules] of Object.entries(files)) writeFileSync(join(folder, `${name}-0f.js`), modules.join('\n'));
  return folder;
}

const files = {
  index: [
    written(1, [], { 10: '/js/TodayScreen-0f.js', 20: '/js/Chat-0f.js', 30: '/js/Film-0f.js', 40: '/js/Timer-0f.js', 53: '' }),
    '__r(1);',
  ],
  __common: [written(50), written(51, [50]), written(52, [50]), written(53), written(54, [], {}, 30_000)],
  TodayScreen: [written(10, [11, 1]), written(11, [51])],
  Chat: [written(20, [52])],
  Film: [written(30, [52, 54])],
  Timer: [written(40, [54])],
};

test('Today waits for what it needs of the shared code, a large part waits for its few screens, and an import() finds the rest', () => {
  const folder = build(files);
  const parts = splitSharedCode(folder, ['TodayScreen']).map(({ name, users }) => {
    const modules = [...readFileSync(join(folder, name), 'utf8').matchAll(/},(\d+),/g)].map(([, id]) => Number(id));
    return { modules, users };
  });
  expect(parts).toEqual([
    { modules: [50, 51], users: [10, 20, 30] },
    { modules: [52, 53], users: [20, 30, 53] },
    { modules: [54], users: [30, 40] },
  ]);
  expect(readdirSync(folder).filter(name => name.startsWith('__common'))).toEqual([]);
});

test.each([
  ['the shared file', { ...files, __common: undefined, together: files.__common }, 'names the file of shared code'],
  [
    'Today',
    { ...files, TodayScreen: undefined, Today: files.TodayScreen, index: [written(1, [], { 10: '/js/Today-0f.js' })] },
    'no file for',
  ],
  ['a module', { ...files, Chat: ['__d(function(){},[52],20);'] }, 'writes its modules in a new way'],
])('a bundler that names %s in another way stops the build', (_what, changed, message) => {
  const folder = build(Object.fromEntries(Object.entries(changed).filter(([, modules]) => modules)));
  expect(() => splitSharedCode(folder, ['TodayScreen'])).toThrow(message);
});
