import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import { asSent } from './asSent';
import type { Breadcrumb, CrashReports, Severity } from './types';

type Entry =
  | { kind: 'breadcrumb'; crumb: Breadcrumb }
  | { kind: 'report'; error: unknown; level: Severity }
  | { kind: 'user'; id: string; email?: string }
  | { kind: 'tag'; name: string; value: string };

const recorder = createRecorder<Entry>();
let clean = <T>(value: T): T => value;

steerable('crashReports', { log: recorder.log });

function record(entry: Entry) {
  try {
    recorder.add(asSent(clean(entry)));
  } catch {
    // what cannot be written down is left out: reporting never fails the app
  }
}

/** Errors lose their texts as JSON, so they become plain records together with the chain of their causes. */
function describe(error: unknown, depth = 0): unknown {
  if (!(error instanceof Error) || depth > 10) return error;
  const { name, message, cause } = error;
  return { name, message, ...(cause !== undefined && { cause: describe(cause, depth + 1) }) };
}

export const crashReports: CrashReports = {
  start(options) {
    clean = options.clean;
  },
  breadcrumb: crumb => record({ kind: 'breadcrumb', crumb }),
  capture: (error, level = 'error') => record({ kind: 'report', error: describe(error), level }),
  setUser: user => record({ kind: 'user', ...user }),
  setTag: (name, value) => record({ kind: 'tag', name, value }),
  crashNatively() {
    setTimeout(() => {
      throw new Error('Crash test');
    }, 0);
  },
};
