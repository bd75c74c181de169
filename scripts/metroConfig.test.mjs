import { createRequire } from 'node:module';
import { join } from 'node:path';

const load = createRequire(import.meta.url);

test('a part of a package that the bundle leaves out may be loaded, and says why it does not work when called', () => {
  const { resolveRequest } = load('../metro.config.js').resolver;
  const { filePath } = resolveRequest({ originModulePath: '/node_modules/zod/v4/core/core.js' }, './to-json-schema.js', 'ios');
  const { toJSONSchema } = load(filePath);
  expect(() => toJSONSchema({})).toThrow('"toJSONSchema" was called, but its file is left out of the app');
});

test('the passwords of the local server stay out of what the whole network may read', () => {
  const { blockList } = load('../metro.config.js').resolver;
  const isBlocked = name => blockList.some(pattern => pattern.test(join(import.meta.dirname, '..', name)));
  expect(['.local/settings.json', 'package.json'].map(isBlocked)).toEqual([true, false]);
});

describe('a build for patients', () => {
  beforeEach(() => vi.stubEnv('PRODUCTION', 'true'));
  afterEach(() => vi.unstubAllEnvs());

  test.each([
    ['src/developer/routes.ts', 'empty'],
    ['src/health-reports/developer/sampleReports.ts', 'empty'],
    ['src/health-reports/routes.ts', 'sourceFile'],
    ['node_modules/some/developer/index.js', 'sourceFile'],
  ])('gets of %s: %s', (file, type) => {
    const found = { type: 'sourceFile', filePath: join(import.meta.dirname, '..', file) };
    const context = { originModulePath: '/src/app/main.ts', resolveRequest: () => found };
    expect(load('../metro.config.js').resolver.resolveRequest(context, 'anything', 'ios').type).toBe(type);
  });

  test.each(['DEBUG_INFO', 'CATALOGUE'])('is not made with %s', name => {
    vi.stubEnv(name, 'true');
    expect(load('../app.config.js')).toThrow(`PRODUCTION is for patients: it cannot go together with ${name}`);
  });
});
