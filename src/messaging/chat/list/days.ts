import dayjs from "dayjs";
import { formatLocalDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";

const dateForm = "YYYY-MM-DD";
export const today = () => dayjs().format(dateForm);

/**
 * Whether a day begins with this message. Lists are newest first. The clocks of phone and server may disagree on
 * the date around midnight: a day that is over doesn't begin again.
 */
export function startsDay(messages: readonly ChatMessage[], index: number): boolean {
  const [message, older] = [messages[index], messages[index + 1]];
  return !!message && (!older || message.date > older.date);
}

export function dayLabel(date: string, now: string): string {
  if (date === now) return Strings.MESSAGE_SCREEN.TODAY;
  if (date === dayjs(now).subtract(1, "day").format(dateForm)) return Strings.MESSAGE_SCREEN.YESTERDAY;
  return formatLocalDate(date, "MMM Do YYYY");
}
