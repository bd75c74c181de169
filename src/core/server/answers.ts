import type { z } from 'zod';

import { NetworkError } from '../errors';
import { UnexpectedResponse, UnexpectedStatus } from './errors';
import type { Answer, ResponseHandler } from './httpRequest';

export const StatusCode = {
  OK: 200,
  Created: 201,
  Accepted: 202,
  NoContent: 204,
  BadRequest: 400,
  Unauthorized: 401,
  PaymentRequired: 402,
  NotFound: 404,
  Teapot: 418,
  BadGateway: 502,
} as const;

const requireStatus = (expected: number) => (answer: Answer) => {
  if (answer.status !== expected) throw new UnexpectedStatus(answer.status, expected, answer.request);
};

/** Handlers for requests whose answer is not read. */
export const AssertStatus = {
  OK: requireStatus(StatusCode.OK),
  Created: requireStatus(StatusCode.Created),
  NoContent: requireStatus(StatusCode.NoContent),
};

/** Any 2xx counts as success. */
export function assertSuccess({ status, request }: Answer) {
  if (status < 200 || status > 299) throw new UnexpectedStatus(status, StatusCode.OK, request);
}

/** For what is read at start and in the background: a failing server is worth another try, any other refusal is not. */
export function assertRead(answer: Answer) {
  if (answer.status >= 500) throw new NetworkError(`${answer.request ?? 'request'} answered ${answer.status}`);
  AssertStatus.OK(answer);
}

/** The body, unchecked. An empty one gives the fallback, when there is one. */
export async function decodeJSON(answer: Answer, fallback?: unknown): Promise<unknown> {
  const text = await answer.text();
  if (fallback !== undefined && text.trim() === '') return fallback;
  try {
    return JSON.parse(text);
  } catch {
    // The parser's own message quotes the body, which may hold what must not be logged.
    throw new UnexpectedResponse(`${answer.request ?? 'request'}: answer is not JSON`);
  }
}

/** The body, parsed by the schema, after the status handler (null accepts every status). Reports name a wrong body by the message. */
export async function parseJSON<S extends z.ZodType>(
  answer: Answer,
  schema: S,
  assertion: ResponseHandler<unknown> | null,
  message = `${answer.request ?? 'request'}: unexpected answer`,
): Promise<z.output<S>> {
  await assertion?.(answer);
  const body = await decodeJSON(answer);
  try {
    return schema.parse(body);
  } catch (error) {
    throw new UnexpectedResponse(message, error);
  }
}

/** Requires success and gives the body, parsed by the schema. */
export const schemaResponseHandler =
  <S extends z.ZodType>(schema: S, message?: string): ResponseHandler<z.output<S>> =>
  answer =>
    parseJSON(answer, schema, assertSuccess, message);
