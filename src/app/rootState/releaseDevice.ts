import { signOutOfPages } from '@/core/session/pageSignIn';
import { reportError } from '@/core/telemetry/trace';
import { push } from '@/platform/push';
import { within } from '@/platform/within';

const longestWait = 3000;

/**
 * Parts the device from the last patient: their messages no longer arrive, and no web page in the app knows them any more. Takes a few
 * seconds at most, and never fails.
 */
export async function releaseDevice() {
  const steps = [push.deleteToken(), signOutOfPages()];
  await Promise.all(steps.map(step => within(longestWait, step).catch((error: unknown) => reportError(error, 'warn'))));
}
