import { useEffect, useMemo, useState } from 'react';

const portion = 4;
/** In milliseconds. Meanwhile the page answers to the patient. */
const rest = 50;

/** The first rows of a long list at once, the others a few at a time: all together they would hold up an old phone. */
export function useInPortions<Row extends { id: number }>(rows: readonly Row[], atOnce: number): readonly Row[] {
  const [lastId, setLastId] = useState<number>();
  const drawn = rows.findIndex(({ id }) => id === lastId) + 1 || Math.min(atOnce, rows.length);
  const nextId = rows[Math.min(drawn + portion, rows.length) - 1]?.id;
  useEffect(() => {
    const timer = setTimeout(() => setLastId(nextId), rest);
    return () => clearTimeout(timer);
  }, [nextId]);
  return useMemo(() => rows.slice(0, drawn), [rows, drawn]);
}
