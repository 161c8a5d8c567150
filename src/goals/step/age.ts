import { type Moment, parseTime } from "../../core/formatting";

const minute = 60_000;
const hour = 60 * minute;

/**
 * How long ago something was written, in English. After a day, the date. The server sometimes sends seconds instead of
 * milliseconds.
 */
export function age(written: Moment, now = Date.now()): string {
  const number = Number(written);
  const time = parseTime(written !== "" && number < 1e12 ? number * 1000 : written);
  if (!time.isValid()) return "";
  const passed = Math.max(0, now - time.valueOf());
  if (passed < minute) return "just now";
  if (passed < hour) return ago(Math.trunc(passed / minute), "minute");
  return passed < 24 * hour ? ago(Math.trunc(passed / hour), "hour") : time.toDate().toLocaleDateString();
}

const ago = (count: number, unit: string) => `${count} ${unit}${count === 1 ? "" : "s"} ago`;
