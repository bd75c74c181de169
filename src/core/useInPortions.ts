import { useEffect, useMemo, useState } from 'react';

const portion = 4;
/** In milliseconds. Meanwhile the page answers to the patient. */
const rest = 50;

/** The first rows of a long list at once, the others a few at a time: all together they would hold up an old phone. */
export function useInPortions<Row extends { id: number }>(rows: readonly Row[], atOnce: number): readonly Row[] {
  const [last, setLast] = useState<{ id?: number; count: number }>({ count: atOnce });
  // Found by its id, since new rows may come before it; or by its count, since it may have been deleted.
  const drawn = rows.findIndex(({ id }) => id === last.id) + 1 || Math.min(Math.max(last.count, atOnce), rows.length);
  const count = Math.min(drawn + portion, rows.length);
  const id = rows[count - 1]?.id;
  useEffect(() => {
    const timer = setTimeout(() => setLast({ id, count }), rest);
    return () => clearTimeout(timer);
  }, [id, count]);
  return useMemo(() => rows.slice(0, drawn), [rows, drawn]);
}
