type Part = 'shared-with-today' | 'shared-by-others';

const loading = new Map<Part, Promise<void>>();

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

function load(part: Part): Promise<void> {
  const address = typeof document === 'undefined' ? undefined : document.getElementById(part)?.getAttribute('href');
  if (!address) return Promise.resolve();
  const known = loading.get(part);
  if (known) return known;
  const started = loadScript(address).catch((error: unknown) => {
    loading.delete(part); // the next screen tries again
    throw error;
  });
  loading.set(part, started);
  return started;
}

/**
 * Fetches the code that several screens share. A finished page names it in links instead of loading it at once, since the
 * sign-in page needs none of it. Call this before fetching the code of a screen. Today needs only a part, and comes first.
 */
export async function loadSharedCode({ forToday = false } = {}): Promise<void> {
  await Promise.all([load('shared-with-today'), forToday || load('shared-by-others')]);
}
