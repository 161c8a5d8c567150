import { expect, test } from "vitest";
import { startApp } from "../testing";
import { projectSwitcher } from "./project";

test("what is being written outlasts a switch of projects, but no sign-out", async () => {
  const { dispatch, store } = await startApp();
  dispatch({ type: "WRITTEN", name: "note on 7", value: "Half a" });
  dispatch(projectSwitcher());
  expect(store.getState().written).toEqual({ "note on 7": "Half a" });
  dispatch({ type: "LOGOUT_SUCCESS" });
  expect(store.getState().written).toEqual({});
  // It couldn't be sent.
  dispatch({ type: "WRITTEN", name: "note on 7", value: "Half a, again", sent: "Half a" });
  expect(store.getState().written).toEqual({});
});
