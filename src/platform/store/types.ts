export interface StoreVersion {
  version: string;
  needsUpdate: boolean;
}

export interface Store {
  /** An unreachable store rejects with the `TypeError` of `fetch`. */
  latestVersion(market: string): Promise<StoreVersion>;
  canReview(): boolean;
  /** True: the system's review window was launched. */
  requestReview(): Promise<boolean>;
}
