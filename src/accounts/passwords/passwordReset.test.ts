import { expect, test } from "vitest";
import { startApp } from "../../testing";
import { forgotPassword, resetPassword } from "./passwordReset";

const path = "password_resets";

/** Opens the link from the e-mail. Returns what presses the button, and resolves to the message that is shown. */
async function openLink() {
  const { service, store, dispatch } = await startApp();
  const id = (await dispatch(forgotPassword("mia@example.org"))).data?.id ?? "";
  const token = service.sent.at(-1)?.value.split("/").at(-1) ?? "";
  for (const reset of service.records.passwordResets.where({ id })) reset.presented = true;
  const press = async (password: string) => {
    dispatch({ type: "CLEAR_ERROR_MESSAGE" });
    await dispatch(resetPassword({ id, token, password })).catch(() => undefined);
    return store.getState().errorHandler.error;
  };
  const password = () => service.records.secrets.get(service.as("Mia").user.id).password;
  return { service, press, password };
}

test("a new password whose answer was lost counts as changed, at once or at the next press", async () => {
  for (const isOffline of [false, true]) {
    const { service, press, password } = await openLink();
    service.next("PATCH", path, { status: 504, malformed: true, takesEffect: true });
    if (isOffline) {
      service.next("GET", path, { status: 504, malformed: true });
      expect(await press("my-new-password")).toBeTruthy();
    }
    expect(await press("my-new-password")).toBeFalsy();
    expect(password()).toBe("my-new-password");
    expect(await press("another-password"), "the link works only once").toBe("This reset code is not valid");
  }
});

test("a new password that never arrived is sent again, and a refused one isn't called changed", async () => {
  const { service, press, password } = await openLink();
  service.next("PATCH", path, { status: 504, malformed: true });
  expect(await press("my-new-password")).toBeTruthy();
  expect(await press("short")).toContain("too short");
  expect(await press("my-new-password")).toBeFalsy();
  expect(password()).toBe("my-new-password");
});
