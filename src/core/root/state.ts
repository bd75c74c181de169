import type { AppConfig } from '../config/appConfig';
import type { RemoteConfigValues } from '../config/remoteConfig';
import type { StatusPageData } from '../config/statusPage';
import type { NetworkConfig } from '../server/api';
import type { User } from '../user/user';
import type { Status } from './status';

export interface VersionInformation {
  latestVersion: string;
  currentVersion: string;
  needsUpdate: boolean;
}

/** `user` and `networkConfig` are absent until settled, null when signed out. */
export interface RootState {
  status: Status;
  remoteConfig?: RemoteConfigValues;
  appConfig?: AppConfig;
  networkConfig?: NetworkConfig | null;
  user?: User | null;
  statusPageData?: StatusPageData;
  versionInformation?: VersionInformation;
}
