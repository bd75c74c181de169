import { preset, steerable } from '../steer';
import type { PermissionName, PermissionStatus, Permissions } from './types';

const steered = new Map<PermissionName, PermissionStatus>();
let nextAnswer: PermissionStatus | undefined;

steerable('permissions', {
  set: (name: PermissionName, status: PermissionStatus) => void steered.set(name, status),
  answerNext: (status: PermissionStatus) => void (nextAnswer = status),
});

const fromBrowser = { granted: 'granted', default: 'denied', prompt: 'denied', denied: 'blocked' } as const;

async function checkOne(name: PermissionName): Promise<PermissionStatus> {
  const wanted = steered.get(name) ?? preset('permissions')?.[name];
  if (wanted) return wanted;
  if (name === 'notifications') return 'Notification' in globalThis ? fromBrowser[Notification.permission] : 'unavailable';
  try {
    return fromBrowser[(await navigator.permissions.query({ name })).state];
  } catch {
    return 'denied'; // some browsers do not tell before they have been asked
  }
}

/** Opens the camera or microphone, which makes the browser ask, and closes it at once. */
async function openOnce(name: 'camera' | 'microphone'): Promise<PermissionStatus> {
  if (!navigator.mediaDevices) return 'unavailable';
  try {
    const stream = await navigator.mediaDevices.getUserMedia(name === 'camera' ? { video: true } : { audio: true });
    stream.getTracks().forEach(track => track.stop());
    return 'granted';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotFoundError') return 'unavailable';
    const now = await checkOne(name);
    return now === 'granted' ? 'unavailable' : now; // allowed, yet another program holds the device
  }
}

async function requestOne(name: PermissionName): Promise<PermissionStatus> {
  const now = await checkOne(name);
  if (now !== 'denied') return now;
  if (nextAnswer) {
    const answer = nextAnswer;
    nextAnswer = undefined;
    steered.set(name, answer);
    return answer;
  }
  if (steered.has(name) || preset('permissions')?.[name]) return now;
  return name === 'notifications' ? fromBrowser[await Notification.requestPermission()] : openOnce(name);
}

export const permissions: Permissions = {
  check: names => Promise.all(names.map(checkOne)),
  async request(names) {
    const answers: PermissionStatus[] = [];
    for (const name of names) answers.push(await requestOne(name));
    return answers;
  },
};
