export interface Manifest {
  name?: string;
  version?: string;
  extra?: Record<string, unknown>;
}

let parsed: Manifest | undefined;

/** The app configuration, which the build writes into the browser's bundle as a text. */
export const manifest = (): Manifest => (parsed ??= JSON.parse(process.env.APP_MANIFEST ?? '{}') as Manifest);
