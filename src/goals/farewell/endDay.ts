import { formatDate } from "../../core/formatting";
import { projectRecord } from "../../core/project";
import type { RootState } from "../../core/state";
import type { Template } from "../../core/texts";

export const projectEnd = (state: RootState) => projectRecord(state)?.attributes?.ends_on;

/** 05 Mar 2025, in both languages and all time zones. */
export const endDay = (end: string | null | undefined) => (end ? formatDate(end, "DD MMM YYYY") : "");

/** A sentence that names the last day does without it while that isn't known. */
export const maybeWithDay = (text: Template<"endDate">, day: string): Template<"endDate"> =>
  day ? text : text.replace(/ \S+ \{endDate\}/, "");
