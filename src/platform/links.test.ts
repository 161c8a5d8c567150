/*
 * Plays a cold start in which links arrive before, during and after a follower listens. The steps
 * share the module's queue, so their order matters.
 */
import { Linking } from "react-native";
import { expect, test, vi } from "vitest";
import { links } from "./links";

test("beside the link that launched the app, one that came early is followed once", async () => {
  const open = (href: string) => {
    vi.stubGlobal("location", { href });
    dispatchEvent(new Event("popstate"));
  };
  // Android's behaviour: the initial URL changes with each new link.
  vi.spyOn(Linking, "getInitialURL").mockImplementation(async () => location.href);
  vi.stubGlobal("location", { href: "/invitations/new" });
  links.keep();
  open("/channels/12");
  expect(await links.launchLink()).toBe("/invitations/new");
  // The second call asks for the initial URL again and gets /channels/12, which already arrived as
  // a link, hence null.
  expect(await links.launchLink()).toBeNull();

  const followed: string[] = [];
  const stop = links.follow((address) => followed.push(address));
  open("/channels/13");
  stop();
  open("/channels/14");
  expect(followed).toEqual(["/channels/12", "/channels/13"]);
  links.follow((address) => followed.push(address));
  expect(followed.slice(2)).toEqual(["/channels/14"]);
});
