import { afterEach, expect, test, vi } from "vitest";
import type { RouteName } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { openChannel } from "../../messaging/data";
import { plainStore } from "../../testing";
import { drawerRoutes } from "../navigation/drawerRoutes";
import { rootRoutes } from "../navigation/rootRoutes";
import type { Route } from "../navigation/route";
import type { Header } from "./header";
import { messageNavigationOptions } from "./messageHeader";
import { addTopicNavigationOptions } from "./stackHeaders";

afterEach(() => Strings.setLanguage("en"));

// Type check: a declared route that is missing in both tables doesn't compile.
const all: Record<RouteName, Route> = { ...rootRoutes, ...drawerRoutes };
const routes = Object.entries(all);
const controls = ({ left, right = [] }: Header) => [...left, ...right];
const labels = (header: Header) => controls(header).map(({ label }) => label);

test("every header stands before its screen has said anything, in both languages", () => {
  const titles = (["en", "cy"] as const).map((language) => {
    Strings.setLanguage(language);
    return routes.map(([name, { header }]) => {
      const built = header?.({});
      for (const { label } of built ? controls(built) : []) expect(label, name).toBeTruthy();
      return built?.title;
    });
  });
  expect(titles[0]).not.toEqual(titles[1]);
});

test("a screen's functions are called without the press itself, and anything else is ignored", () => {
  const handleBackButtonNavigation = vi.fn();
  const press = (value: unknown) =>
    rootRoutes.NotificationScreen.header({ handleBackButtonNavigation: value }).left[0]?.press?.(
      undefined as never,
    );
  press(handleBackButtonNavigation);
  press("not a function");
  press(undefined);
  expect(handleBackButtonNavigation.mock.calls).toEqual([[]]);
});

const channel = (channelType: string) => ({ currentChannelData: { channelType, channelName: "Max" } });
const selected = { showSmartModerationFlag: true };
const showModal = () => undefined;
const certificate = { missionAccomplished: true, IconFlag: true };
const [menu, back] = ["menu", "Go Back"];

test.each([
  ["no channel yet", {}, undefined, [menu]],
  ["a mentor", channel("mentoring"), "Max", [menu]],
  [
    "a mentor to call, after the mission",
    { ...channel("mentoring"), ...certificate, displayAppointmentButton: true },
    "Max",
    [menu, "Video call", "Download Certificate"],
  ],
  ["a word in place of a yes", { ...channel("mentoring"), displayAppointmentButton: "true" }, "Max", [menu]],
  ["a mission without certificate", { ...channel("mentoring"), missionAccomplished: true }, "Max", [menu]],
  ["a group", { ...channel("group"), ...certificate, showModal }, "Max", [menu, "Group information"]],
  ["a group that isn't drawn yet", channel("group"), "Max", [menu]],
  ["the support team", channel("support"), "Support Team", [menu]],
  ["a chosen message", { ...channel("mentoring"), ...selected }, "", [back, "Report flag icon"]],
  [
    "a chosen message of the team",
    { ...channel("support"), ...selected },
    "Support Team",
    [back, "Report flag icon"],
  ],
])("the header of a chat: %s", (_, params, title, expected) => {
  const header = messageNavigationOptions(params);
  expect(header.title).toBe(title);
  expect(labels(header)).toEqual(expected);
});

test("a chat that opens after another has no tools of that one in its header", () => {
  const before = { ...channel("mentoring"), ...selected, displayAppointmentButton: true, showModal };
  for (const channelType of ["mentoring", "group"] as const) {
    const afterwards = vi.fn();
    const next = { channelId: 7, channelType, channelName: "Mia" };
    plainStore().dispatch(openChannel(next, { afterwards }));
    // New parameters are merged with the existing ones.
    const header = messageNavigationOptions({ ...before, ...afterwards.mock.calls[0]?.[0] });
    expect([header.title, labels(header)]).toEqual(["Mia", [menu]]);
  }
});

test("the form for topics and threads says what it is for", () => {
  const title = (route: string, canUpdate?: boolean) => addTopicNavigationOptions({ route, canUpdate }).title;
  expect([title("topics"), title("topics", true), title("threads"), title("threads", true)]).toEqual([
    "Add Topic",
    "Edit Topic",
    "Add Thread",
    "Edit Thread",
  ]);
  expect(title("threadToTopic")).toBe("Add Thread");
});
