interface Page<T> {
  has_more: boolean;
  data?: T[];
}

/** All records of a list that the payment provider gives in pages, in its order. */
export async function fetchAllPages<T extends { id: string }>(fetchPage: (startingAfter?: string) => Promise<Page<T>>): Promise<T[]> {
  const records: T[] = [];
  for (;;) {
    const { has_more, data = [] } = await fetchPage(records.at(-1)?.id);
    records.push(...data);
    if (!has_more || data.length === 0) return records;
  }
}
