import { expect, onTestFinished, test } from "vitest";
import { checkNetwork } from "../core/connectivity";
import { getProfileDetail, getProjects } from "../core/project";
import { Strings } from "../core/texts";
import { startApp } from "../testing";
import { applyLanguage, switchLanguage, tellLanguage } from "./language";

test("the server hears of another language, also before the profile has been loaded", async () => {
  onTestFinished(() => Strings.setLanguage("en"));
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(switchLanguage());
  expect(Strings.getLanguage()).toBe("cy");
  expect(service.as("mia").user.language).toBe("dy");
});

test("a server that is down doesn't complain about another language: it hears of it later", async () => {
  onTestFinished(() => Strings.setLanguage("en"));
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  service.next("PUT", "users", { status: 502, malformed: true });
  await dispatch(switchLanguage());
  expect(Strings.getLanguage()).toBe("cy");
  expect(store.getState().errorHandler.error).toBeFalsy();
  await dispatch(tellLanguage());
  expect(service.as("mia").user.language).toBe("dy");
});

test("a language chosen offline outlasts the next start, and the server hears of it then", async () => {
  onTestFinished(() => Strings.setLanguage("en"));
  const { service, dispatch, restart } = await startApp({ signedInAs: "mia" });
  await dispatch(getProjects());
  await dispatch(getProfileDetail());
  await dispatch(checkNetwork({ isConnected: false }));
  await dispatch(switchLanguage());
  expect(service.as("mia").user.language).toBe("en");

  const later = await restart();
  await later.dispatch(getProfileDetail());
  await later.dispatch(applyLanguage());
  expect(Strings.getLanguage()).toBe("cy");
  await later.dispatch(checkNetwork({ isConnected: true }));
  await later.dispatch(tellLanguage());
  await later.dispatch(applyLanguage());
  expect([service.as("mia").user.language, Strings.getLanguage()]).toEqual(["dy", "cy"]);
});
