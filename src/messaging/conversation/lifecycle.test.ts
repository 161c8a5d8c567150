import { expect, onTestFinished, test } from "vitest";
import { checkNetwork } from "../../core/connectivity";
import { projectSwitcher } from "../../core/project";
import { startApp } from "../../testing";
import { socketDisconnect } from "../data";
import { countLive } from "./lifecycle";

test("that home can't connect is news only for whoever is still there, and online", async () => {
  const { dispatch, service, store } = await startApp({ signedInAs: "mia" });
  service.refuseConnections();
  onTestFinished(socketDisconnect);
  const saidAfter = async (meanwhile: () => unknown) => {
    const connecting = dispatch(countLive(1, { tellsFailure: true }));
    await meanwhile();
    await connecting;
    socketDisconnect();
    return store.getState().errorHandler.error;
  };
  expect(await saidAfter(() => dispatch(checkNetwork({ isConnected: false })))).toBeNull();
  await dispatch(checkNetwork({ isConnected: true }));
  expect(await saidAfter(() => dispatch(projectSwitcher()))).toBeNull();
  expect(await saidAfter(() => undefined)).toBe("Cannot connect.");
});
