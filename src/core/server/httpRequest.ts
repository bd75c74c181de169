import { NetworkError } from '../errors';
import { RequestError, TimeoutError } from './errors';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** What a server answered. The body has arrived whole, so reading it cannot fail any more. */
export interface Answer {
  readonly status: number;
  text(): Promise<string>;
  /** Method and path of the request, for failure messages. */
  readonly request?: string;
}

export type ResponseHandler<T> = (answer: Answer) => T | Promise<T>;

export interface HttpRequestOptions {
  method: HttpMethod;
  headers?: Record<string, string>;
  body?: string | FormData;
  /** For what the app can do without: how long it waits. */
  limitMs?: number;
}

export interface LogLine {
  category: string;
  message: string;
  level: 'debug' | 'info' | 'warn' | 'error';
  data?: Record<string, unknown>;
}

const answerWithinMs = 30_000;
/** Old phones on slow lines need minutes for a photo. */
export const uploadWithinMs = 5 * 60_000;

/** One request to any address. Only its method, path, status and duration are ever logged. */
export class HttpRequest {
  static logger: (line: LogLine) => void = () => {};

  private readonly address: string;
  private readonly options: HttpRequestOptions;

  constructor(address: string, options: HttpRequestOptions) {
    this.address = address;
    this.options = options;
  }

  async send<T>(handler: ResponseHandler<T>): Promise<T> {
    const request = `${this.options.method} ${pathOf(this.address)}`;
    const startedAt = Date.now();
    const log = (level: LogLine['level'], outcome: Record<string, unknown>) =>
      HttpRequest.logger({ category: 'request', message: request, level, data: { ...outcome, duration: Date.now() - startedAt } });

    let answer: Answer;
    try {
      answer = { request, ...(await this.exchange()) };
    } catch (error) {
      log('warn', { failure: error instanceof Error ? error.name : 'unknown' });
      throw error;
    }
    log(answer.status < 400 ? 'debug' : 'warn', { status: answer.status });
    return handler(answer);
  }

  private exchange(): Promise<Answer> {
    const { body, headers = {}, method, limitMs = body instanceof FormData ? uploadWithinMs : answerWithinMs } = this.options;
    return untilAnswered(limitMs, async signal => {
      const response = await fetch(this.address, { method, headers, body, signal, credentials: 'omit' });
      const text = await response.text(); // a line that breaks halfway counts as not reached
      return { status: response.status, text: async () => text };
    });
  }
}

/** Waits for a server at most this long. A failure that is no `NetworkError` means that the server was not reached. */
export async function untilAnswered<T>(limitMs: number, act: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const expiry = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new TimeoutError());
      controller.abort();
    }, limitMs);
  });
  try {
    return await Promise.race([act(controller.signal), expiry]);
  } catch (error) {
    throw error instanceof NetworkError ? error : new RequestError('server not reached', error);
  } finally {
    clearTimeout(timer);
  }
}

/** Long parts with digits are secrets, such as the token with which an insurer's answer is fetched. */
const keyInPath = /\/(?=[^/]*\d)[^/]{16,}/g;

const pathOf = (address: string) =>
  address
    .replace(/^[a-z]+:\/\/[^/?#]*/i, '')
    .replace(/[?#].*$/s, '')
    .replace(keyInPath, '/…') || '/';
