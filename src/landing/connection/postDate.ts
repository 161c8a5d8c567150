import { formatDate, type Moment, parseTime } from "../../core/formatting";
import { Strings } from "../../core/texts";

const millisecondsPerDay = 86_400_000;

/** "today @ 14:05" for the last 24 hours, even if that was yesterday. Otherwise the date, in English. */
export function postDate(created: Moment): string {
  const days = Math.trunc((Date.now() - parseTime(created).valueOf()) / millisecondsPerDay);
  const { TODAY, YESTERDAY } = Strings.GENERIC_LANDING_PAGE;
  if (days === 0) return `${TODAY} ${formatDate(created, "[@] HH:mm")}`;
  if (days === 1) return `${YESTERDAY} ${formatDate(created, "[@] HH:mm")}`;
  return formatDate(created, "Do MMM YYYY [@] HH:mm");
}
