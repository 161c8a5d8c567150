import { expect, test } from "vitest";
import { isSignedIn } from "../../core/session/authorization";
import { startApp } from "../../testing";
import { register } from "./register";
import { formFor, newUser } from "./signUpForm";

async function startForm() {
  const { service, store, dispatch } = await startApp();
  const code = { id: String(service.records.projectCodes.first({ code: "LIGHT1" })?.id) };
  const form = { ...formFor({}), identifier: "seren@example.org", password: "my-own-password" };
  /** Submits the form and returns the message that is shown. */
  const submit = async (changes: Partial<typeof form> = {}) => {
    const user = newUser({ ...form, ...changes }, { code });
    await dispatch(register(user, { confirmsAddress: false })).catch(() => undefined);
    return store.getState().errorHandler.error;
  };
  return { service, submit };
}

test.each(["users", "sessions"])(
  "with the answer of POST %s lost, the account is there, and the same form opens it",
  async (lost) => {
    const { service, submit } = await startForm();
    service.next("POST", lost, { cut: true, takesEffect: true });
    await submit();
    expect(await isSignedIn()).toBe(false);
    await submit();
    expect(await isSignedIn()).toBe(true);
  },
);

test("whoever registers again with another password reads that the address is taken", async () => {
  const { service, submit } = await startForm();
  service.next("POST", "sessions", { cut: true });
  await submit();
  const taken = "Email or phone number has already been taken";
  expect(await submit({ password: "another-password" })).toBe(taken);
  expect(await isSignedIn()).toBe(false);
  service.next("POST", "sessions", { status: 503, body: { errors: [{ title: "Try later" }] } });
  expect(await submit(), "says nothing of the password").toBe("Try later");
});
