/**
 * Asks a card provider, which either does a step or refuses the card. Null means that the outcome is unknown. `patience` is in
 * milliseconds.
 */
export async function ask<Answer>(address: string, request: RequestInit, patience: number): Promise<Answer | null> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), patience);
  try {
    const answer = await fetch(address, { ...request, signal: limit.signal });
    return [200, 402].includes(answer.status) ? ((await answer.json()) as Answer) : null;
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}

export const pause = () => new Promise(resolve => setTimeout(resolve, 1_000));

/** Looks something up, in three tries: bad connections often come back within seconds. */
export async function lookUp<Answer>(read: () => Promise<Answer | null>): Promise<Answer | null> {
  for (let tries = 1; ; tries++) {
    const answer = await read();
    if (answer || tries === 3) return answer;
    await pause();
  }
}
