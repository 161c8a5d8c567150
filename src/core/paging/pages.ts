interface Extent {
  /** The page that would be asked for next, counted from 1. */
  nextPage: number;
  pageSize: number;
  /** How many records the server says there are. */
  count: number;
}

/** Whether the server may hold another page. When the last page is full, one empty page more is asked for. */
export const mayHavePage = ({ nextPage, pageSize, count }: Extent) => (nextPage - 1) * pageSize <= count;

/** Page 1 replaces what is held, later pages follow it. What has moved to a later page meanwhile shows once. */
export function withPage<Row extends { id?: string | number }>(
  held: readonly Row[],
  page: number,
  rows: readonly Row[],
): Row[] {
  if (page <= 1) return [...rows];
  const known = new Set(held.map(({ id }) => id));
  return [...held, ...rows.filter(({ id }) => id === undefined || !known.has(id))];
}
