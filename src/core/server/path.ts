import { UnexpectedResponse } from './errors';

/**
 * A path below a server root: path`exercises/${id}`. Each value stays one segment, whatever text a push message or a link
 * put into it, and never turns the call into another one.
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]) {
  return String.raw({ raw: texts }, ...values.map(segment));
}

function segment(value: string | number) {
  // Encoding does not help here: "." and ".." lead elsewhere even when encoded, and an empty segment asks for the whole list.
  if (/^\.{0,2}$/.test(String(value))) throw new UnexpectedResponse('unusable id in a path');
  return encodeURIComponent(value);
}
