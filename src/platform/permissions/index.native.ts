import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';

import type { PermissionName, Permissions, PermissionStatus } from './types';

interface SystemAnswer {
  granted: boolean;
  canAskAgain: boolean;
}

const system: Record<PermissionName, { check(): Promise<SystemAnswer>; request(): Promise<SystemAnswer> }> = {
  notifications: {
    check: () => getPermissionsAsync(),
    // iOS asks only once: without the badge right the number on the icon would never show.
    request: () => requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true, allowBadge: true } }),
  },
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  microphone: { check: getRecordingPermissionsAsync, request: requestRecordingPermissionsAsync },
};

const status = ({ granted, canAskAgain }: SystemAnswer): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

async function requestOne(name: PermissionName): Promise<PermissionStatus> {
  const now = status(await system[name].check());
  return now === 'denied' ? status(await system[name].request()) : now;
}

export const permissions: Permissions = {
  check: names => Promise.all(names.map(async name => status(await system[name].check()))),
  async request(names) {
    const answers: PermissionStatus[] = [];
    for (const name of names) answers.push(await requestOne(name));
    return answers;
  },
};
