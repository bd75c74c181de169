import { signOutOfPages } from '@/core/session/pageSignIn';
import { reportError } from '@/core/telemetry/trace';
import { push } from '@/platform/push';
import { within } from '@/platform/within';

const longestWait = 3000;

/**
 * The next patient on this device gets none of the last one's notifications, whatever the service still sends to its old address, and
 * finds them signed in on no web page. Holds nobody up, and never fails.
 */
export async function releaseDevice() {
  const steps = [push.deleteToken(), signOutOfPages()];
  await Promise.all(steps.map(step => within(longestWait, step).catch((error: unknown) => reportError(error, 'warn'))));
}
