const limit = 500;

/** Keeps the last entries of a vendor's stand-in in memory, where tests read them. */
export function createRecorder<T>() {
  const entries: T[] = [];
  return {
    add(entry: T) {
      entries.push(entry);
      if (entries.length > limit) entries.shift();
    },
    log: (): T[] => [...entries],
  };
}
