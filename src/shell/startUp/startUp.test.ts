import { expect, test } from "vitest";
import { noReply } from "../../core/http";
import { Strings } from "../../core/texts";
import { stateWith } from "../../testing";
import { languageOf } from "../language";
import { firstScreen } from "./firstScreen";
import { NoConversations } from "./loadProject";
import { stageOf } from "./startUp";

const automated = { automation_enabled: true };
const isNew = { automation_intro_slides: true };

test("new users of automated projects see their slides first", () => {
  const wasMentor = { "is_mentor?": true };
  const mentee = stateWith({ project: automated, membership: isNew, role: "mentee", profile: wasMentor });
  const mentor = stateWith({ project: automated, membership: isNew, role: "mentor" });
  expect(firstScreen(mentee)).toBe("NewUserSliderStack");
  expect(firstScreen(mentor)).toBe("NewMentorUserSliderStack");
  expect(firstScreen(mentee, "7")).toBe("DrawerNavigator");
  expect(firstScreen(mentee, "6")).toBe("NewUserSliderStack");
  expect(firstScreen(stateWith({ project: automated }))).toBe("DrawerNavigator");
  expect(firstScreen(stateWith({ membership: isNew }))).toBe("DrawerNavigator");
});

test("Welsh is spoken where the profile asks for it and the partner offers it", () => {
  const partner = { multilingual_enabled: true };
  expect(
    ["dy", "cy", "en", "fr", undefined].map((language) =>
      languageOf(stateWith({ partner, profile: { language } })),
    ),
  ).toEqual(["cy", "cy", "en", "en", "en"]);
  expect(languageOf(stateWith({ profile: { language: "dy" } }))).toBe("en");
  expect(languageOf(stateWith({ partner }))).toBeUndefined();
});

test("what went wrong decides what the start-up screen offers", () => {
  const { NO_CONVERSATIONS, START_UP_FAILED } = Strings.APP_NOTICES;
  expect(stageOf(noReply())).toEqual({ shows: "offline" });
  expect(stageOf({ status: 500, data: {} })).toEqual({ shows: "failure", text: START_UP_FAILED });
  expect(stageOf(new NoConversations())).toEqual({ shows: "failure", text: NO_CONVERSATIONS });
});
