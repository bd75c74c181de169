import { crashReports } from '@/platform/crashReports';
import { remoteConfig } from '@/platform/remoteConfig';
import { semverToNumber } from './appVersion';
import { loadRemoteConfig } from './remoteConfig';
import { getStatusPageData } from './statusPage';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test.each([
  ['0.4.12', 412],
  ['0.2.3-beta.1', 203],
  ['00.02.03', 203],
  ['3.21.0', 32100],
])('version %s counts as %i', (version, number) => expect(semverToNumber(version)).toBe(number));

test.each([
  ['', 'missing'],
  ['1.2', 'XX.YY.ZZ'],
  ['1.2.3.4', 'XX.YY.ZZ'],
  ['1.100.3', '(0-99)'],
  ['1.x.3', '(0-99)'],
])('version "%s" is refused', (version, message) => expect(() => semverToNumber(version)).toThrow(message));

const page = { pageId: 'page', componentId: 'app' };
const components = (status: string, id = 'app') => ({ components: [{ id, status }] });
const incident = (id: string, component: string) => ({
  id,
  components: [{ id: component, status: 'partial_outage' }],
  incident_updates: [{ body: 'We look into it' }],
});

function servePage(files: Record<string, unknown>) {
  vi.stubGlobal('fetch', async (address: string) => {
    const file = Object.keys(files).find(name => address.endsWith(name));
    if (!file) throw new TypeError('Load failed');
    return Response.json(files[file]);
  });
}

test('only troubles of the app itself are told', async () => {
  servePage({
    'components.json': components('partial_outage'),
    'unresolved.json': { incidents: [incident('1', 'other'), incident('2', 'app')] },
  });
  expect(await getStatusPageData(page)).toMatchObject({ status: 'partial_outage', incidents: [{ id: '2' }] });
});

test.each([
  ['offline', {}, 0],
  ['without our component', { 'components.json': components('operational', 'other') }, 1],
  ['with an unknown status', { 'components.json': components('sleepy') }, 1],
])('a status page %s never stops the app', async (_case, files, reports) => {
  const capture = vi.spyOn(crashReports, 'capture');
  servePage(files);
  expect(await getStatusPageData(page)).toBeUndefined();
  expect(capture).toHaveBeenCalledTimes(reports);
});

test('remote values: an unknown market is reported and left out, a failed fetch leaves none', async () => {
  const capture = vi.spyOn(crashReports, 'capture');
  vi.spyOn(remoteConfig, 'fetchAndActivate').mockResolvedValueOnce(true).mockRejectedValueOnce(new Error('offline'));
  vi.spyOn(remoteConfig, 'values').mockReturnValue({
    geo_market: { source: 'remote', text: 'US' },
    in_app_review: { source: 'static', text: '' },
    trial_offer: { source: 'remote', text: 'true' },
    feature_flag_store_enabled: { source: 'remote', text: '' },
  });
  expect(await loadRemoteConfig()).toEqual({ feature_flag_store_enabled: '' });
  expect(await loadRemoteConfig()).toEqual({});
  expect(capture.mock.calls).toMatchObject([
    [{ message: "unknown geo_market 'US'" }, 'error'],
    [{ message: 'fetchAndActivate' }, 'warning'],
  ]);
});

test('without the vendor of remote values those of the settings count, so that browsers have groups and the shop', async () => {
  vi.stubGlobal('platformSettings', { REMOTE_CONFIG: '{"feature_flag_store_enabled":{"SE":true},"geo_market":"FR"}' });
  expect(await loadRemoteConfig()).toEqual({ feature_flag_store_enabled: '{"SE":true}', geo_market: 'FR' });
});
