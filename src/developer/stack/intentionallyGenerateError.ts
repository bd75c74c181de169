import { WrappedError } from '@/core/errors';
import type { AppActions, RootActions } from '@/core/root/actions';
import { AssertStatus } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';
import { reportError, trace } from '@/core/telemetry/trace';
import { timeout } from '@/core/timeout';
import { crashReports } from '@/platform/crashReports';

export class CrashReportTest extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('CrashReportTest', message, cause);
  }
}

/** Shows which of an error's own properties reach the report. */
class CustomErrorWithSecretProps extends Error {
  readonly #secret = 'private var content';
  readonly publicVar = ' public var content';

  /** Else the private field would count as unused. */
  reveal = () => this.#secret;
}

function fail(message: string): never {
  throw new Error(message);
}

function wrappedError(message: string): never {
  try {
    return fail(message);
  } catch (error) {
    throw new CrashReportTest('wrapping', error);
  }
}

const asyncFailError = (message: string) => timeout(1).then(() => fail(message));
const asyncWrappedError = (message: string) => timeout(1).then(() => wrappedError(message));

const failingApiCall = (api: Api, name: string) => api(path`badurl/${name}`, { method: 'GET' }, AssertStatus.OK);

interface Surroundings extends Pick<RootActions, 'escalateError'>, Pick<AppActions, 'fatalError'> {
  variant: string;
  /** Nobody is signed in without it. */
  api?: Api;
}

/** Every kind of failure that crash reports must tell of, by number. False when the number means none. */
export function intentionallyGenerateError({ variant, escalateError, fatalError, api }: Surroundings): boolean {
  const withApi = (call: (given: Api) => void) => (api ? call(api) : console.warn('api not set'));
  const fatal = (error: unknown) => fatalError('catch', error);

  /** With the breadcrumb that goes before it, where there is one. */
  const failures: Record<string, [breadcrumb: string, act: (message: string) => void]> = {
    901: ['901 native crash', () => crashReports.crashNatively()],
    902: ['902 Uncaught Error in render test', fail],
    903: ['903 Uncaught WrappedError in render test', wrappedError],
    904: ['904 fatalError Error test', message => void asyncFailError(message).catch(fatal)],
    905: ['905 fatalError WrappedError test', message => void asyncWrappedError(message).catch(fatal)],
    906: ['906 Error reportError test', message => void asyncFailError(message).catch((error: unknown) => reportError(error))],
    907: ['907 WrappedError reportError test', message => void asyncWrappedError(message).catch((error: unknown) => reportError(error))],
    908: ['908 Uncaught async Error test', message => void asyncFailError(message)],
    909: ['909 console.error test', message => console.error(message)],
    910: [
      '',
      () => {
        throw new CustomErrorWithSecretProps('910 A custom error');
      },
    ],
    911: ['911 console.error test', () => void setTimeout(() => fatalError('info', { example: 'object 911' }))],
    912: ['912 console.error test', () => void setTimeout(() => fatalError('info', 'string 912'))],
    913: ['', () => void fetch('http://korvana.invalid/?q=913').catch(() => {})],
    914: ['', () => void setTimeout(() => fail('914 setTimeout'), 10)],
    915: ['', () => withApi(given => void failingApiCall(given, '915-floating-promise'))],
    916: [
      '',
      () => withApi(given => void failingApiCall(given, '916-caught-promise').catch((error: unknown) => escalateError(error, null))),
    ],
  };

  if (!Object.hasOwn(failures, variant)) return false;
  const [breadcrumb, act] = failures[variant] ?? fail(variant);
  if (breadcrumb) trace('app', breadcrumb, 'debug');
  act(breadcrumb);
  return true;
}
