import type { QueryClient } from '@tanstack/react-query';

import { RequestError, TimeoutError, UnexpectedStatus } from './errors';

interface Sending {
  /** The form in which it was written, by its name in `useKeptState`. */
  form: string;
  /** Its words and its picture. Where these are the same, it is the same message. */
  what: string;
  /** What the list held before, or undefined if that is not known. Then nothing counts as arrived: it might be an older "Thanks!". */
  held: readonly { id: number }[] | undefined;
  /** Fetches all messages on the server that are the same. */
  findSame: () => Promise<readonly { id: number }[]>;
  send: () => Promise<unknown>;
}

interface Unanswered {
  what: string;
  known: readonly number[] | undefined;
}

/** After an hour the same words count as a new message: whoever answers "Yes" on two days means both. */
const hour = 3_600_000;

/** The server may have done what it was asked to, or not. */
const isUnanswered = (error: unknown) =>
  error instanceof RequestError || error instanceof TimeoutError || (error instanceof UnexpectedStatus && error.status >= 500);

const keyOf = (form: string) => ['unanswered', form];

/** Call this when the patient changes the text: it is a new message then, even if it reads the same in the end. */
export const forgetUnanswered = (client: QueryClient, form: string) => client.removeQueries({ queryKey: keyOf(form) });

/**
 * Sends what the patient has written, and never twice. When the answer is lost, this looks whether the message has arrived: at once, and
 * again before the same message is sent from the same form once more.
 */
export async function sendOnce(client: QueryClient, { form, what, held, findSame, send }: Sending) {
  const queryKey = keyOf(form);
  const last = client.getQueryData<Unanswered>(queryKey);
  const earlier = last?.what === what ? last : undefined;
  const known = earlier ? earlier.known : held?.map(({ id }) => id);
  const hasArrived = async () => known !== undefined && (await findSame()).some(({ id }) => !known.includes(id));
  const forget = () => forgetUnanswered(client, form);

  if (earlier && (await hasArrived())) return forget();
  try {
    await send();
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    client.setQueryDefaults(['unanswered'], { gcTime: hour });
    client.setQueryData<Unanswered>(queryKey, { what, known });
    if (!(await hasArrived().catch(() => false))) throw error;
  }
  return forget();
}
