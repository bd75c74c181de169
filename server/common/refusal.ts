import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends a call with this status and `{error: text}`. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    text: string,
  ) {
    super(text);
  }
}
export const notFound = (what = 'no such thing') => new Refusal(404, what);
export const forbidden = () => new Refusal(403, 'this belongs to somebody else');
export const invalid = (text: string) => new Refusal(422, text);
export const conflict = (text: string) => new Refusal(409, text);
