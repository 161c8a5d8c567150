import { expect, test } from "vitest";
import { firstRoute } from "./authorization";

test.each([
  [true, true, "SplashScreen"],
  [true, undefined, "SplashScreen"],
  [true, false, "DrawerNavigator"],
  [true, null, "DrawerNavigator"],
  [false, true, "WelcomeScreen"],
  [false, undefined, "SplashScreen"],
  [false, false, "SplashScreen"],
  [false, null, "SplashScreen"],
] as const)("signed in: %s, online: %s, begins at %s", (signedIn, online, route) => {
  expect(firstRoute(signedIn, online)).toBe(route);
});
