import { expect, test } from "vitest";
import { isSignedIn } from "../../core/session/authorization";
import { deviceStorage } from "../../core/storage";
import { startApp } from "../../testing";
import { followSessionLink } from "./replaceSession";

test("a sign-in link that leads nowhere leaves the session and its project as they were", async () => {
  const { service, dispatch } = await startApp({ signedInAs: "max" });
  const follow = () => dispatch(followSessionLink("link-ok"));
  const session = async () => (await deviceStorage.read("USER_DATA"))?.data?.id;
  const project = () => deviceStorage.read("LAST_ACCESSED_PROJECT_ID");
  const before = await session();
  await deviceStorage.remove("LAST_ACCESSED_PROJECT_ID");

  service.next("DELETE", "sessions", { status: 500, body: { errors: [] } });
  expect(await follow(), "the sign-out failed").toBe(false);
  expect(await session()).toBe(before);
  expect(await project()).toBeNull();

  expect(await follow()).toBe(true);
  expect(await session()).not.toBe(before);
  expect(await project()).not.toBeNull();

  await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", "77");
  expect(await follow(), "opened before").toBe(false);
  expect(await isSignedIn()).toBe(true);
  expect(await project()).toBe("77");
});
