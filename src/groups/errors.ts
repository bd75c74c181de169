import { AsyncError, WrappedError } from '@/core/errors';

/** Only for `reportError`. Do not throw it: what is no `AsyncError` ends in the crash view. */
export class GroupsUnexpectedError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('GroupsUnexpectedError', message, cause);
  }
}

/** The group has ended, or the patient has left it, while they were still doing something in it. */
export class NoGroupError extends AsyncError {
  constructor() {
    super('NoGroupError', 'There is no running group', undefined, false);
  }
}

/** A picture could not be taken, picked or read. */
export class ImagePickerError extends AsyncError {
  /** "permission": the patient has not let the app use the camera. */
  readonly code: string | undefined;

  constructor(message: string, code?: string, pickerMessage?: string, cause?: unknown) {
    super('ImagePickerError', `${message}${pickerMessage ? ` '${pickerMessage}'` : ''}, code '${code}'`, cause, code === 'permission');
    this.code = code;
  }
}
