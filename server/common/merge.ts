const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Records are merged at every depth, everything else is replaced. */
export function merge<T>(value: T, change: unknown): T {
  if (change === undefined) return value;
  if (!isRecord(value) || !isRecord(change)) return change as T;
  const merged: Record<string, unknown> = { ...value };
  for (const [key, member] of Object.entries(change)) merged[key] = merge(merged[key], member);
  return merged as T;
}
