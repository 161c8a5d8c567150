import type { NavigationState } from "@react-navigation/native";
import { expect, test } from "vitest";
import { navigatorFor } from "./navigatorFor";

const navigator = (key: string, routeNames: string[], index: number, states: Record<string, object> = {}) =>
  ({
    key,
    routeNames,
    index,
    routes: routeNames.map((name) => ({ name, key: name, state: states[name] })),
  }) as unknown as NavigationState;

test("a route name finds the closest navigator around the user, else any that stands", () => {
  const drawer = navigator("drawer", ["LandingPage", "Message", "Help"], 0);
  const inDrawer = navigator("root", ["DrawerNavigator", "Help"], 0, { DrawerNavigator: drawer });
  const above = navigator("root", ["DrawerNavigator", "Help"], 1, { DrawerNavigator: drawer });
  // A nested navigator that was never shown has routes but no `routeNames` yet.
  const unborn = navigator("root", ["DrawerNavigator"], 0, {
    DrawerNavigator: { routes: [{ name: "Message" }] },
  });

  expect(navigatorFor("Message", inDrawer)).toBe("drawer");
  expect(navigatorFor("DrawerNavigator", inDrawer)).toBe("root");
  expect(navigatorFor("Help", inDrawer)).toBe("drawer");
  expect(navigatorFor("Help", above)).toBe("root");
  expect(navigatorFor("LandingPage", above)).toBe("drawer");
  expect(navigatorFor("Message", unborn)).toBeUndefined();
  expect(navigatorFor("Nowhere", above)).toBeUndefined();
  expect(navigatorFor("Message", undefined)).toBeUndefined();
});
