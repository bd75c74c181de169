import { NetworkError } from '../errors';

/** The base for failures of one area, such as card payments or BankID. */
export class ApiError extends NetworkError {
  constructor(name: string, isTransient: boolean, detail?: unknown, message = '') {
    super(message, detail, { name, isTransient });
  }
}

/** The server could not be reached. */
export class RequestError extends NetworkError {
  constructor(message = '', cause?: unknown) {
    super(message, cause, { name: 'RequestError' });
  }
}

/** The server did not answer in time, or what was asked for repeatedly never came. */
export class TimeoutError extends NetworkError {
  constructor(message = 'timed out') {
    super(message, undefined, { name: 'TimeoutError' });
  }
}

/** The sign-in is no longer accepted. */
export class UnauthorizedError extends NetworkError {
  constructor(message = '') {
    super(message, undefined, { name: 'UnauthorizedError', isTransient: false });
  }
}

/** This version of the app may no longer be used. */
export class UpgradeRequiredError extends NetworkError {
  constructor(message = '') {
    super(message, undefined, { name: 'UpgradeRequiredError', isTransient: false });
  }
}

/** The server answered with something that the app cannot use. */
export class UnexpectedResponse extends NetworkError {
  constructor(message: string, detail?: unknown) {
    super(message, detail, { name: 'UnexpectedResponse', isTransient: false });
  }
}

export class UnexpectedStatus extends NetworkError {
  readonly status: number;
  readonly expected: number | readonly number[];

  constructor(status: number, expected: number | readonly number[], request = 'request') {
    super(`${request} answered ${status}, expected ${String(expected)}`, undefined, { name: 'UnexpectedStatus', isTransient: false });
    this.status = status;
    this.expected = expected;
  }
}
