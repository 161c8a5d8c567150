import dayjs from "dayjs";
import { formatLocalDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";

const dateForm = "YYYY-MM-DD";
export const today = () => dayjs().format(dateForm);

export function dayLabel(date: string, now: string): string {
  if (date === now) return Strings.MESSAGE_SCREEN.TODAY;
  if (date === dayjs(now).subtract(1, "day").format(dateForm)) return Strings.MESSAGE_SCREEN.YESTERDAY;
  return formatLocalDate(date, "MMM Do YYYY");
}
