import { formatDate } from "../../core/formatting";
import { projectRecord } from "../../core/project";
import type { RootState } from "../../core/state";
import type { Template } from "../../core/texts";

export const projectEnd = (state: RootState) => projectRecord(state)?.attributes?.ends_on;

/** For example "05 Mar 2025", whatever the language and the time zone. */
export const endDay = (end: string | null | undefined) => (end ? formatDate(end, "DD MMM YYYY") : "");

/** Drops the date from the sentence while it isn't known. */
export const maybeWithDay = (text: Template<"endDate">, day: string): Template<"endDate"> =>
  day ? text : text.replace(/ \S+ \{endDate\}/, "");
