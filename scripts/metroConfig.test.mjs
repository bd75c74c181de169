import { createRequire } from 'node:module';

const load = createRequire(import.meta.url);

test('a part of a package that the bundle leaves out may be loaded, and says why it does not work when called', () => {
  const { resolveRequest } = load('../metro.config.js').resolver;
  const { filePath } = resolveRequest({ originModulePath: '/node_modules/zod/v4/core/core.js' }, './to-json-schema.js', 'ios');
  const { toJSONSchema } = load(filePath);
  expect(() => toJSONSchema({})).toThrow('"toJSONSchema" was called, but its file is left out of the app');
});
