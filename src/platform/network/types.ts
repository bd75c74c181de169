import type { Unsubscribe } from '../types';

export interface Network {
  /** Names the address that decides whether the service can be reached: the main API root, once it is known. */
  probe(address: string): void;
  /** The present state; after at most 5 s without an answer it is false. */
  reachable(): Promise<boolean>;
  /** Hears of changes only: callers count as online until the first answer. */
  subscribe(listener: (reachable: boolean) => void): Unsubscribe;
}
