import Constants from 'expo-constants';

import type { Manifest } from './manifest';

export const manifest = (): Manifest => Constants.expoConfig ?? {};
