import { expect, test } from "vitest";
import { isSignedIn } from "../../core/session/authorization";
import { startApp } from "../../testing";
import { register } from "./register";
import { formFor, newUser } from "./signUpForm";

test("a connection lost between registering and signing in leaves an account that the same form opens", async () => {
  const { service, dispatch } = await startApp();
  const code = { id: String(service.records.projectCodes.first({ code: "LIGHT1" })?.id) };
  const form = { ...formFor({}), identifier: "seren@example.org", password: "my-own-password" };
  const submit = () => dispatch(register(newUser(form, { code }), { confirmsAddress: false }));

  service.next("POST", "sessions", { cut: true });
  await expect(submit()).rejects.toBeDefined();
  expect(await isSignedIn()).toBe(false);
  await submit();
  expect(await isSignedIn()).toBe(true);
});
