import { AsyncError } from '@/core/errors';
import { links } from '@/platform/links';

/** Another app, a web address or the system settings could not be opened. */
export class LinkingError extends AsyncError {
  constructor(message: string, cause?: unknown) {
    super('LinkingError', message, cause, false);
  }
}

async function orLinkingError<T>(step: Promise<T>, message: string): Promise<T> {
  try {
    return await step;
  } catch (cause) {
    throw new LinkingError(message, cause);
  }
}

/** Whether some installed app takes the address. */
export const canOpenUrl = (address: string) => orLinkingError(links.canOpen(address), `failed to query '${address}'`);

/** Done when the system has handed the address to the app that opens it. */
export const openUrl = (address: string) => orLinkingError(links.open(address), `failed to open '${address}'`);

/** Opens the app's own page in the system settings. */
export const openSettings = () => orLinkingError(links.openSettings(), 'failed to open settings');
