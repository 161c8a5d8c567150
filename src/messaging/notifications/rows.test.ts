import { afterEach, expect, test } from "vitest";
import { Strings } from "../../core/texts";
import { textOf, timeOf } from "./rows";

afterEach(() => Strings.setLanguage("en"));

const words = (notification_type: string, message: string) => {
  const { first, second } = textOf({ notification_type, message });
  return [first, second];
};

test.each([
  [
    "message_moderation",
    "x",
    "Your message has been declined",
    "Please check messaging channel for more details",
  ],
  [
    "sender_new_message",
    "Max has written",
    "Max has written",
    "Please check messaging channel for more details",
  ],
  ["declined_mentor_profile", "Too short", "Your mentor profile has been declined", "Reason: Too short"],
  ["engagement_reminder", "Say hello", "Message Reminder", "Message: Say hello"],
  ["earned_badge", "badge 7", "Congratulations, you have earned Top Ten", undefined],
  ["earned_badge", "badge 10", "Congratulations, you have earned Mission accomplished", undefined],
  ["something new", "x", undefined, undefined],
])("%s: %s", (type, message, first, second) => {
  expect(words(type, message)).toEqual([first, second]);
});

test("the server's one long reason is told in Welsh", () => {
  Strings.setLanguage("cy");
  const refusal =
    "This profile picture does not meet the Tavora guidelines - please try again. An appropriate picture would be: a photo";
  const { TAG_LINE } = Strings.PROFILE_SCREEN;
  expect(words("declined_avatar_moderation", refusal)[1]).toContain(`\n-  ${TAG_LINE}\n-  `);
});

test("today is named, other days are dated", () => {
  const now = new Date(2024, 2, 5, 20).getTime();
  const at = (day: number) => timeOf(new Date(2024, 2, day, 14, 5).toISOString(), now);
  expect([at(5), at(4)]).toEqual(["Today at 14:05", "4th March 2024 at 14:05"]);
  Strings.setLanguage("cy");
  expect([at(5), at(4)]).toEqual(["Heddiw am 14:05", "4th Mawrth 2024 am 14:05"]);
});
