import { expect, test } from "vitest";
import { startApp } from "../testing";
import { openLink } from "./openLink";

test("addresses that would run code or read files are refused aloud", async () => {
  const { store, dispatch } = await startApp();
  const messageFor = async (address: string) => {
    dispatch({ type: "CLEAR_ERROR_MESSAGE" });
    await dispatch(openLink(address));
    return store.getState().errorHandler.error;
  };
  for (const address of ["https://example.org/data:a", "mailto:sam@example.org", "market://details?id=a"]) {
    expect(await messageFor(address), address).toBeNull();
  }
  for (const address of [
    " JavaScript:alert(1)",
    "java\tscript:alert(1)",
    "data:text/html,hi",
    "file:///etc/hosts",
  ]) {
    expect(await messageFor(address), address).toBe("Unable to open url");
  }
});
