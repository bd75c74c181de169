export interface ExperimentUser {
  id: string;
  attributes: Record<string, unknown>;
}

export interface Decision {
  enabled: boolean;
  variationKey: string | null;
  variables: Record<string, unknown>;
  flagKey: string;
  reasons: string[];
  user: ExperimentUser;
}

export interface ExperimentService {
  /** Never rejects. Before it succeeds nothing is decided. */
  onReady(limitMs: number): Promise<{ success: boolean; reason?: string }>;
  isReady(): boolean;
  setUser(user: ExperimentUser): void;
  getUser(): ExperimentUser | null;
  decide(flag: string): Decision;
  getVariation(experiment: string): string | null;
  /** Null takes the forced variation away. */
  setForcedVariation(experiment: string, userId: string, variation: string | null): void;
  getForcedVariation(experiment: string, userId: string): string | null;
  track(event: string, userId: string): void;
}
