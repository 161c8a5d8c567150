import { DAY } from "../clock.ts";

/** A date some days from today: "2025-05-14". */
export const day = (offset: number) => new Date(Date.now() + offset * DAY).toISOString().slice(0, 10);

/** A time of day on such a date, in ISO form. */
export const at = (offset: number, time: string) => `${day(offset)}T${time}:00Z`;

export const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
