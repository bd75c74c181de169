/** The base of every error of the app: a name to know it by in reports, and what led to it. */
export class WrappedError extends Error {
  constructor(name: string, message: string, cause?: unknown) {
    super(message, cause === undefined ? undefined : { cause });
    this.name = name;
  }
}

/** A step that failed while the app itself is sound. */
export class AsyncError extends WrappedError {
  /** True when the same step may succeed if it is tried again. */
  readonly isTransient: boolean;

  constructor(name: string, message: string, cause: unknown, isTransient: boolean) {
    super(name, message, cause);
    this.isTransient = isTransient;
  }
}

/** Whether trying the same again may help. */
export const isTransient = (error: unknown): boolean => error instanceof AsyncError && error.isTransient;

/** A failed exchange with a server. Subclasses that are no use trying again say so. */
export class NetworkError extends AsyncError {
  constructor(message = '', cause?: unknown, { name = 'NetworkError', isTransient = true } = {}) {
    super(name, message, cause, isTransient);
  }
}

export class AssertionError extends Error {
  constructor(message = 'assertion failed') {
    super(message);
    this.name = 'AssertionError';
  }
}

export function assert(condition: unknown, message?: string): asserts condition {
  if (!condition) throw new AssertionError(message);
}
