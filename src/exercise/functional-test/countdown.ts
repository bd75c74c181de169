import type { TranslationKey } from '@/localisation/textKeys';

export enum CountdownStates {
  WARMUP,
  STARTED,
  FINISHED,
}

/** In seconds. */
export const Durations = { [CountdownStates.WARMUP]: 5, [CountdownStates.STARTED]: 30 } as const;

export const headers = {
  [CountdownStates.WARMUP]: 'TRANSLATION.FUNCTIONAL_TEST_PAGE.COUNTDOWN_HEADER_PT1',
  [CountdownStates.STARTED]: 'TRANSLATION.FUNCTIONAL_TEST_PAGE.TIMER_HEADER',
  [CountdownStates.FINISHED]: 'TRANSLATION.FUNCTIONAL_TEST_PAGE.TIMER_DONE_HEADER',
} as const satisfies Record<CountdownStates, TranslationKey>;

/** One run through the test. */
interface Run {
  state: CountdownStates;
  /** When the present countdown began. */
  since: number;
}

export const newRun = (): Run => ({ state: CountdownStates.WARMUP, since: Date.now() });

/** The test begins when the warm-up was due to end, however late that was noticed: the sound has gone on meanwhile. */
export const nextStage = ({ state, since }: Run): Run =>
  state === CountdownStates.WARMUP
    ? { state: CountdownStates.STARTED, since: since + Durations[state] * 1000 }
    : { state: CountdownStates.FINISHED, since };
