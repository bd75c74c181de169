let loading: Promise<void> | undefined;

function loadScript(address: string): Promise<void> {
  return new Promise((done, failed) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => done();
    script.onerror = () => {
      script.remove();
      failed(new Error('the shared code could not be fetched'));
    };
    document.head.append(script);
  });
}

/**
 * Fetches the code that several screens share. A finished page names it in a link instead of loading it at once, since the
 * sign-in page needs none of it. Call this before fetching the code of a screen.
 */
export function loadSharedCode(): Promise<void> {
  const address = typeof document === 'undefined' ? undefined : document.getElementById('shared-code')?.getAttribute('href');
  if (!address) return Promise.resolve();
  loading ??= loadScript(address).catch((error: unknown) => {
    loading = undefined; // the next screen tries again
    throw error;
  });
  return loading;
}
