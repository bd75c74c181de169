import type { QueryClient } from '@tanstack/react-query';

import { RequestError, TimeoutError, UnexpectedStatus } from './errors';

interface Sending {
  /** Where it was written: the name of the form in `useKeptState`. */
  form: string;
  /** All that makes it the same: its words, and its picture. */
  what: string;
  /** What stands there already. Until that was read nothing counts as sent: an older "Thanks!" is not this one. */
  held: readonly { id: number }[] | undefined;
  /** Asks the server for all that is just like it. */
  findSame: () => Promise<readonly { id: number }[]>;
  send: () => Promise<unknown>;
}

interface Unanswered {
  what: string;
  known: readonly number[] | undefined;
}

/** After that the same words are new ones: whoever answers "Yes" on two days means both. */
const hour = 3_600_000;

/** Nobody can tell whether the server has done what it was asked to. */
const isUnanswered = (error: unknown) =>
  error instanceof RequestError || error instanceof TimeoutError || (error instanceof UnexpectedStatus && error.status >= 500);

const keyOf = (form: string) => ['unanswered', form];

/** Once the patient has changed what stands in the form, it is something new, even if it reads the same in the end. */
export const forgetUnanswered = (client: QueryClient, form: string) => client.removeQueries({ queryKey: keyOf(form) });

/**
 * Sends what the patient has written. When only the answer is lost it may stand there all the same: this looks at once, and again
 * before the same is sent from the same form once more, also from one that was opened anew.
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
