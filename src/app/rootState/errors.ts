import { WrappedError } from '@/core/errors';

export class FatalError extends WrappedError {
  constructor(place: string, error: unknown) {
    super('FatalError', `in ${place}, ${String(error)}`, error);
  }
}

export class TransientLoadError extends WrappedError {
  constructor(cause: unknown) {
    super('TransientLoadError', String(cause), cause);
  }
}

export class GetVersionInformationError extends WrappedError {
  constructor(cause: unknown) {
    super('GetVersionInformationError', String(cause), cause);
  }
}
