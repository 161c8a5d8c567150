import { DAY } from "../clock.ts";

/** A date relative to today: "2025-05-14". */
export const day = (offset: number) => new Date(Date.now() + offset * DAY).toISOString().slice(0, 10);

/** A time on such a date, in ISO format. */
export const at = (offset: number, time: string) => `${day(offset)}T${time}:00Z`;

export const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
