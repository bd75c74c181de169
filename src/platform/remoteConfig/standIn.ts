import { askLocalServer } from '../localServer';
import type { RemoteConfig } from './types';

let active: Record<string, string> = {};

const isText = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';

/** Holds the record of the local server, else no values. */
export const remoteConfig: RemoteConfig = {
  async start() {},
  async fetchAndActivate() {
    const fetched = Object.fromEntries(Object.entries((await askLocalServer('/stand-in/remote_config', 3000)) ?? {}).filter(isText));
    const isNew = JSON.stringify(fetched) !== JSON.stringify(active);
    active = fetched;
    return isNew;
  },
  values: () => Object.fromEntries(Object.entries(active).map(([name, text]) => [name, { source: 'remote', text }])),
};
