export interface ProtectedStore {
  /** Null also when the entry can no longer be decrypted. */
  get(key: string): Promise<string | null>;
  /** Key names may hold letters, digits, ".", "-" and "_" only. */
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}
