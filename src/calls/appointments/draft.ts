import { formatDate, parseTime } from "../../core/formatting";
import type { Resource } from "../../core/http";
import type { Appointment } from "../records";
import { at, getNextValidTime } from "./times";

/** In seconds. */
export const durations = [900, 1800, 2700, 3600];

export interface Draft {
  title: string;
  description: string;
  day: Date;
  time: string;
  duration: number;
}

export function newDraft(now = new Date()): Draft {
  const next = getNextValidTime(15, now);
  return { title: "", description: "", day: next, time: formatDate(next, "HH:mm"), duration: 1800 };
}

/** Fills the form with an existing appointment, to move it. */
export function draftOf({ attributes = {} }: Resource<Appointment>): Draft {
  const { title = "", description = "", scheduled_at } = attributes;
  const start = parseTime(scheduled_at?.started_at ?? "").toDate();
  return {
    title,
    description,
    day: start,
    time: formatDate(start, "HH:mm"),
    duration: scheduled_at?.duration ?? 1800,
  };
}

/** Name of the error text if the draft is invalid. `opened`: when the form was opened. */
export function faultOf(draft: Draft, opened: Date): "ERROR_TITLE_MESSAGE" | "ERROR_MESSAGE" | undefined {
  if (!draft.title.trim()) return "ERROR_TITLE_MESSAGE";
  return at(draft.day, draft.time).getTime() < new Date(opened).setSeconds(0, 0)
    ? "ERROR_MESSAGE"
    : undefined;
}
