import { expect, onTestFinished, test } from "vitest";
import { Strings } from "../core/texts";
import { startApp } from "../testing";
import { switchLanguage } from "./language";

test("the server hears of another language, also before the profile has been loaded", async () => {
  onTestFinished(() => Strings.setLanguage("en"));
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(switchLanguage());
  expect(Strings.getLanguage()).toBe("cy");
  expect(service.as("mia").user.language).toBe("dy");
});
