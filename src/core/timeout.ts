/** Resolves after `ms` milliseconds. */
export const timeout = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/** Resolves right after the current turn of the event loop. */
export const immediate = () => timeout(0);
