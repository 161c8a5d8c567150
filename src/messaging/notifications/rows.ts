import { badgeOf } from "../../achievements/data";
import Images, { type AnyPicture } from "../../components/Images";
import { formatDate, WelshDate } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { Notification } from "../records";

/** At most two lines; the second explains the first. */
interface NotificationText {
  picture: AnyPicture;
  first?: string;
  second?: string;
}

const refusedPicture =
  "This profile picture does not meet the Tavora guidelines - please try again. An appropriate picture would be:";

/** The server sends this reason in English only. */
function pictureReason(message: string): string {
  if (Strings.getLanguage() === "en" || !message.includes(refusedPicture)) return message;
  const { APPROPRIATE_TEXT, TAG_LINE, TICK_ICON_TEXT, TICK_ICON_TEXT_2 } = Strings.PROFILE_SCREEN;
  const refusal = refusedPicture.slice(0, refusedPicture.indexOf("An appropriate"));
  return [refusal + APPROPRIATE_TEXT, TAG_LINE, TICK_ICON_TEXT, TICK_ICON_TEXT_2].join("\n-  ");
}

/** The message ends with the badge's number, 1 to 10. The last digit is enough: only 10 ends in 0. */
const badgeIn = (message: string) => badgeOf(/[1-9]$/.exec(message.trim())?.[0] ?? "10");

export function textOf({ notification_type, message = "" }: Partial<Notification>): NotificationText {
  const texts = Strings.NOTIFICATION_SCREEN;
  const person = Images.PROFILE_PICTURE_ICON;
  const chat = Images.CHAT_ICON;
  const because = `${texts.REASON} ${message}`;
  const seeChat = texts.PLEASE_CHECK_MESSAGING_CHANNEL;
  switch (notification_type) {
    case "declined_avatar_moderation":
      return {
        picture: person,
        first: texts.YOUR_PROFILE_PICTURE_HAS_NOT_BEEN_APPROVED,
        second: `${texts.REASON} ${pictureReason(message)}`,
      };
    case "approved_avatar_moderation":
      return { picture: person, first: message };
    case "declined_mentor_profile":
      return { picture: person, first: texts.YOUR_MENTOR_PROFILE_HAS_BEEN_DECLINED, second: because };
    case "decline_user_deletion_request":
      return { picture: person, first: texts.DELETION_TEXT, second: because };
    case "on_demand_video_call":
      return { picture: person, first: "Video call", second: message };
    case "message_moderation":
      return { picture: chat, first: texts.YOUR_MESSAGE_DECLINED, second: seeChat };
    case "approved_message":
      return { picture: chat, first: texts.YOUR_MESSAGE_APPROVED, second: seeChat };
    case "sender_approved_message":
    case "sender_new_message":
      return { picture: chat, first: message, second: seeChat };
    case "engagement_reminder":
      return { picture: chat, first: texts.MESSAGE_REMINDER, second: `${texts.MESSAGE}: ${message}` };
    case "earned_badge": {
      const badge = badgeIn(message);
      return {
        picture: badge?.picture ?? chat,
        first: `${texts.CONGRATULATION_TEXT} ${badge?.title ?? ""}`,
      };
    }
    default:
      return { picture: chat };
  }
}

const day = "Do MMMM YYYY";

/** "Today at 14:05", or the date instead of "Today". */
export function timeOf(createdAt: string, now = Date.now()): string {
  const date = formatDate(createdAt, day);
  const name = date === formatDate(now, day) ? "Today" : date;
  const english = `${name}${Strings.NOTIFICATION_SCREEN.AT}${formatDate(createdAt, "HH:mm")}`;
  return Strings.getLanguage() === "en" ? english : WelshDate(english) || english;
}
