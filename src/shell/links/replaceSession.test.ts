import { beforeEach, expect, test } from "vitest";
import { onConfirm } from "../../core/messages";
import { isSignedIn } from "../../core/session/authorization";
import { signedInUserId } from "../../core/session/signInDocument";
import { deviceStorage } from "../../core/storage";
import { startApp } from "../../testing";
import { followLink } from "./followLink";
import { followInvitation, followSessionLink } from "./replaceSession";

let asked = 0;
const user = (agrees: boolean) => {
  asked = 0;
  onConfirm(({ answer }) => {
    asked++;
    answer(agrees);
  });
};
beforeEach(() => user(true));

const session = async () => (await deviceStorage.read("USER_DATA"))?.data?.id;

test("a sign-in link that leads nowhere leaves the session and its project as they were", async () => {
  const { service, dispatch } = await startApp({ signedInAs: "max" });
  const follow = () => dispatch(followSessionLink("link-ok"));
  const project = () => deviceStorage.read("LAST_ACCESSED_PROJECT_ID");
  const before = await session();
  await deviceStorage.remove("LAST_ACCESSED_PROJECT_ID");

  user(false);
  expect(await follow(), "the user stays").toBe(false);
  user(true);
  service.next("DELETE", "sessions", { status: 500, body: { errors: [] } });
  expect(await follow(), "the sign-out failed").toBe(false);
  expect(await session()).toBe(before);
  expect(await project()).toBeNull();

  expect(await follow()).toBe(true);
  expect(await session()).not.toBe(before);
  expect(await project()).not.toBeNull();

  user(true);
  await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", "77");
  expect(await follow(), "of the user who is signed in").toBe(false);
  expect(asked).toBe(0);
  expect(await isSignedIn()).toBe(true);
  expect(await project()).toBe("77");
});

test("a sign-in link lets its own user in whose session has ended on the server", async () => {
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  const before = await session();
  const follow = () => dispatch(followSessionLink("link-ok"));
  expect(await follow(), "the session is still valid").toBe(false);
  service.records.sessions.remove(before);
  expect(await follow()).toBe(true);
  expect(await session()).toBe("link-ok");
  expect(asked).toBe(0);
});

test.each([
  { signedInAs: "mia", token: "used", agrees: true, asks: 0, moves: false },
  { signedInAs: "max", token: "used", agrees: false, asks: 1, moves: false },
  { signedInAs: "max", token: "new", agrees: false, asks: 1, moves: false },
  { signedInAs: "max", token: "new", agrees: true, asks: 1, moves: true },
])("the invitation $token, opened by $signedInAs who agrees: $agrees, moves on: $moves", async (each) => {
  const { dispatch, store } = await startApp({ signedInAs: each.signedInAs });
  user(each.agrees);
  expect(await dispatch(followInvitation(each.token))).toBe(each.moves);
  expect(asked).toBe(each.asks);
  expect(await signedInUserId()).toEqual(each.moves ? undefined : expect.any(String));
  // The sign-up form uses the stored invitation.
  expect(store.getState().checkProjectToken.projectInvitationData !== null).toBe(each.moves);
});

test("an invitation that is opened again while its user decides asks once, and again later", async () => {
  const { dispatch } = await startApp({ signedInAs: "max" });
  user(false);
  const open = () => dispatch(followLink({ asksFor: "invitation", token: "new" }, { isSignedIn: true }));
  expect(await Promise.all([open(), open()])).toEqual([false, false]);
  expect(asked).toBe(1);
  await open();
  expect(asked).toBe(2);
});
