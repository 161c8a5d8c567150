/** Optimistic update of a like or similar mark. Idempotent: setting a mark twice counts once. */
export const markedAs = (
  on: boolean,
  { count, status }: { count: string; status: string },
  before: Record<string, unknown> = {},
) => ({ [count]: Number(before[count] ?? 0) + Number(on) - Number(before[status] ?? false), [status]: on });
