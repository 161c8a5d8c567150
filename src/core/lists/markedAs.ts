/** How a record's mark looks after the user has set or taken it back: sent twice, it counts once. */
export const markedAs = (
  on: boolean,
  { count, status }: { count: string; status: string },
  before: Record<string, unknown> = {},
) => ({ [count]: Number(before[count] ?? 0) + Number(on) - Number(before[status] ?? false), [status]: on });
