import { expect, test, vi } from "vitest";
import { Config } from "../../core/Config";
import { initBugsnag, reportProblem, setBugsnagMetaData } from "../../core/crashReports";
import { getProjects, getUserDetails } from "../../core/project";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import { deviceStorage } from "../../core/storage";
import { startApp } from "../../testing";
import { forgotPassword, passwordValidationCode, resetPassword } from "../passwords/passwordReset";
import { register } from "../signUp/register";
import { formFor, newUser } from "../signUp/signUpForm";
import { enter } from "./completeSignIn";
import { logOut } from "./signOut";

const levels = ["debug", "log", "info", "warn", "error"] as const;

test("no secret ever stands in plain storage, in the saved store, in a log line or in a crash report", async () => {
  const logged: unknown[] = [];
  for (const level of levels)
    vi.spyOn(console, level).mockImplementation((...line) => void logged.push(line));
  const { service, store, persistor, dispatch } = await startApp();
  Object.assign(Config, { BUG_SNAG_API_KEY: "0", CRASH_REPORTS_URL: `${service.url}/crashes` });
  initBugsnag();

  const passwords = ["first-Passw0rd", "second-Passw0rd"] as const;
  const name = "seren.rees@example.org";
  const secrets: string[] = [...passwords];

  /** Checks everything that others could read: plain storage, the log and sent error reports. */
  async function expectNothingToRead(moment: string) {
    const session = await deviceStorage.read("USER_DATA");
    for (const secret of [session?.data?.id, session?.data?.attributes?.token]) {
      if (secret) secrets.push(secret);
    }
    await persistor.save();
    await setBugsnagMetaData();
    reportProblem(new Error(`crashed after ${moment}`));
    await vi.waitFor(() => expect(JSON.stringify(reports())).toContain(`crashed after ${moment}`));

    const plain = Object.entries(localStorageEntries()).filter(([key]) => !key.startsWith("secret:"));
    expect(plain.length).toBeGreaterThan(1);
    const saved = plain.filter(([key]) => key.includes("userSignInInfo"));
    for (const secret of secrets) {
      for (const place of [plain, logged, reports()])
        expect(JSON.stringify(place), moment).not.toContain(secret);
    }
    expect(saved.length).toBeGreaterThan(0);
    expect(JSON.stringify(saved), moment).not.toContain(name);
  }
  const reports = () => service.requests.filter(({ path }) => path === "crashes").map(({ body }) => body);

  const code = { id: String(service.records.projectCodes.first({ code: "LIGHT3" })?.id) };
  const form = { ...formFor({}), identifier: name, password: passwords[0] };
  await dispatch(register(newUser(form, { code }), { confirmsAddress: false }));
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  await expectNothingToRead("registration");
  await dispatch(logOut());

  await dispatch(forgotPassword(name));
  const token = service.sent.at(-1)?.value.split("/").at(-1) ?? "";
  secrets.push(token);
  await dispatch(passwordValidationCode(token));
  const id = store.getState().forgotPassword.forgotPasswordPayload?.data?.id ?? "";
  await dispatch(resetPassword({ id, token, password: passwords[1] }));
  await expectNothingToRead("a new password");

  const who = { email_or_phone_number: name, password: passwords[1] };
  dispatch(userSignInInfo({ username: name, password: who.password, rememberMe: true }));
  service.next("POST", "sessions", { cut: true });
  await dispatch(enter(who)).catch(() => undefined);
  await dispatch(enter(who));
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  await expectNothingToRead("a remembered sign-in");
  await dispatch(logOut());
  await expectNothingToRead("a sign-out");

  // The remembered user is restored from secure storage.
  const { userData } = store.getState().userSignInInfoReducer;
  expect(userData).toMatchObject({
    username: name,
    password: who.password,
    rememberMe: true,
  });
});

const localStorageEntries = () =>
  Object.fromEntries(
    Array.from({ length: localStorage.length }, (_, index) => {
      const key = localStorage.key(index) ?? "";
      return [key, localStorage.getItem(key)];
    }),
  );
