// Which folders of src may import which; oxlint loads this as a plugin.
import { dirname, relative, resolve } from 'node:path';

const src = resolve(import.meta.dirname, '../src');

// A file imports from its own layer and from those above it. Features stand in the third layer, the app alone in the fourth.
const layers = [['platform'], ['core', 'localisation', 'design-system']];
const layerOf = folder => {
  if (folder === 'assets') return -1;
  if (folder === 'app') return 3;
  const found = layers.findIndex(names => names.includes(folder));
  return found === -1 ? 2 : found;
};
/** Features meet only here. */
const shared = /^(routes|queries)(\.ts)?$/;
/** Stories lie beside their components. The developers' catalogue may import all of them, and they may import from it. */
const isStory = file => /\.stories(\.tsx)?$/.test(file);
const lent = /^developer[\\/]catalogue[\\/]/;

const folders = {
  meta: {
    messages: {
      below: "'{{from}}' lies above '{{to}}' and never imports from it: move what both need up.",
      inside:
        "'{{target}}' is inside another feature: features meet only through routes.ts and queries.ts; else move the code to core or design-system.",
    },
  },
  create(context) {
    const [own, ...below] = relative(src, context.filename).split(/[\\/]/);
    if (own === '..' || below.length === 0 || /\.test\.tsx?$/.test(context.filename)) return {};
    const check = ({ source }) => {
      const wanted = source?.value;
      if (typeof wanted !== 'string' || !/^(\.|@\/)/.test(wanted)) return;
      const target = wanted.startsWith('@/') ? wanted.slice(2) : relative(src, resolve(dirname(context.filename), wanted));
      const [folder, ...inner] = target.split(/[\\/]/);
      if (folder === '..' || folder === own) return;
      if (isStory(context.filename) ? lent.test(target) : own === 'developer' && isStory(target)) return;
      if (layerOf(folder) > layerOf(own)) context.report({ node: source, messageId: 'below', data: { from: own, to: folder } });
      else if (layerOf(own) === 2 && layerOf(folder) === 2 && !shared.test(inner.join('/')))
        context.report({ node: source, messageId: 'inside', data: { target } });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check, ImportExpression: check };
  },
};

export default { meta: { name: 'korvana' }, rules: { folders } };
