import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import localizedFormat from "dayjs/plugin/localizedFormat";
import { Strings } from "../texts";
import { WelshDate } from "./WelshDate";

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

export type Moment = string | number | Date;

const serverForm = /^(\d{4}-\d\d-\d\d) (\d\d:\d\d:\d\d) UTC$/;

/** Parses every time format in use, also the server's "2025-05-14 15:30:00 UTC". */
export const parseTime = (moment: Moment) =>
  dayjs(typeof moment === "string" ? moment.replace(serverForm, "$1T$2Z") : moment);

/** Formats in English and local time; "LL" gives May 1, 2024. Empty text for an invalid date. */
export function formatDate(moment: Moment, pattern: string): string {
  const time = parseTime(moment);
  return time.isValid() ? time.format(pattern) : "";
}

/** Same as `formatDate`, in the user's language. */
export function formatLocalDate(moment: Moment, pattern: string): string {
  const english = formatDate(moment, pattern);
  return Strings.getLanguage() === "en" ? english : WelshDate(english) || english;
}

/** Time of day: 09:05 */
export const formatChannelDate = (moment: Moment) => formatDate(moment, "HH:mm");

/** "Last active" text: "today, 3.05 pm" or "5 Mar 2024, 9.30 am". */
export function formatTimestampForLastActive(moment: Moment): string {
  const time = parseTime(moment);
  const today = dayjs();
  const day = time.isSame(today, "day")
    ? "[today]"
    : time.isSame(today.subtract(1, "day"), "day")
      ? "[yesterday]"
      : "D MMM YYYY";
  return formatDate(moment, `${day}, h.mm a`);
}
