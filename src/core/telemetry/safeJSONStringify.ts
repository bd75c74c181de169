import { trace } from './trace';

/** The JSON text of any value, also of one that cannot be written. Redact what may hold secrets first. */
export function safeJSONStringify(value: unknown): string {
  try {
    return JSON.stringify(value);
  } catch (error) {
    trace('app', `exception during JSON stringify ${String(error)}`);
    return 'JSON.stringify failed';
  }
}
