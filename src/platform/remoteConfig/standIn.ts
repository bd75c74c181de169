import { askLocalServer } from '../localServer';
import { setting } from '../settings';
import type { RemoteConfig } from './types';

let active: Record<string, string> = {};

const fromSettings = () => JSON.parse(setting('REMOTE_CONFIG') || '{}') as Record<string, unknown>;

/** Holds the record of the local server, else that of the settings: without one, browsers have neither groups nor the shop. */
export const remoteConfig: RemoteConfig = {
  async start() {},
  async fetchAndActivate() {
    const given = (await askLocalServer('/stand-in/remote_config', 3000)) ?? fromSettings();
    const fetched = Object.fromEntries(
      Object.entries(given).map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]),
    );
    const isNew = JSON.stringify(fetched) !== JSON.stringify(active);
    active = fetched;
    return isNew;
  },
  values: () => Object.fromEntries(Object.entries(active).map(([name, text]) => [name, { source: 'remote', text }])),
};
