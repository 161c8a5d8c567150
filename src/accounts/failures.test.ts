import { expect, test } from "vitest";
import { startApp } from "../testing";
import { logOut, projectCode, signIn } from "./data";
import { getMagicLink } from "./login/signInLink";
import { forgotPassword } from "./passwords/passwordReset";

const replies = {
  "a page of the web server": { status: 502, malformed: true },
  "a title that is no text": { status: 500, body: { errors: [{ title: { en: "No" }, detail: ["No"] }] } },
  "no word at all": { status: 500 },
};

test("every button of the accounts says that it didn't work, whatever the server answers", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const who = { email_or_phone_number: "mia@example.org", password: "my-own-password" };
  const presses = [
    ["POST sessions", () => dispatch(signIn(who))],
    ["POST sso_tokens", () => dispatch(getMagicLink("mia@example.org"))],
    ["POST password_resets", () => dispatch(forgotPassword("mia@example.org"))],
    ["GET project_codes", () => dispatch(projectCode("LIGHT1"))],
    ["DELETE sessions", () => dispatch(logOut())],
  ] as const;
  const silent: string[] = [];
  for (const [request, press] of presses) {
    const [method = "", path = ""] = request.split(" ");
    const isRead = method !== "DELETE" && path !== "sso_tokens";
    for (const [name, reply] of Object.entries({
      ...replies,
      ...(isRead && { "nothing in it": { body: {} } }),
    })) {
      service.next(method, path, reply);
      dispatch({ type: "CLEAR_ERROR_MESSAGE" });
      await press().catch(() => undefined);
      if (!store.getState().errorHandler.error) silent.push(`${request}: ${name}`);
    }
  }
  expect(silent).toEqual([]);
});
