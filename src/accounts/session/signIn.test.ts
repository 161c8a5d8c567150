import { expect, test } from "vitest";
import { DEMONSTRATION_PASSWORD } from "../../../service/index.ts";
import { onToast } from "../../core/messages";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import { sessionUser } from "../../core/session/signInDocument";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { startApp } from "../../testing";
import { completeSignIn, enter } from "./completeSignIn";
import { magicLinkGetData, signIn } from "./signIn";

const mia = { email_or_phone_number: "mia@example.org", password: DEMONSTRATION_PASSWORD };
const refusal = (...titles: string[]) => ({
  status: 422,
  body: { errors: titles.map((title) => ({ title })) },
});
const CONFIRM = Strings.TOAST_MESSAGES.PLEASE_VERIFY_YOUR_EMAIL;
const TROUBLE = Strings.APP_NOTICES.SOMETHING_WENT_WRONG;
const unconfirmed = {
  body: {
    data: { id: "9", type: "sessions" },
    included: [{ type: "users", id: "1", attributes: { verified_at: null } }],
  },
};

const refusals = [
  { reply: refusal("Wrong"), dialog: "Wrong", linkDialog: "Wrong" },
  { reply: refusal("Session", "Wrong"), dialog: "Wrong", linkDialog: "Session" },
  { reply: refusal("Please verify your email first"), toast: CONFIRM, linkDialog: CONFIRM },
  { reply: refusal("Please verify your email", "Wrong"), toast: CONFIRM, linkDialog: CONFIRM },
  { reply: unconfirmed, toast: CONFIRM, linkToast: CONFIRM },
  { reply: { cut: true }, dialog: Strings.NETWORK_ERROR, linkDialog: Strings.NETWORK_ERROR },
  // Expired links are reported by the code that follows the link.
  { reply: { status: 401, body: { error: "Unauthorized" } }, dialog: TROUBLE },
  { reply: { status: 500, body: { errors: [] } }, dialog: TROUBLE, linkDialog: TROUBLE },
];

test("a refused sign-in says why, keeps nothing, and can be tried again", async () => {
  const { service, store, dispatch } = await startApp();
  const toasts: string[] = [];
  const stop = onToast(({ text }) => toasts.push(text));
  const outcome = (attempt: Promise<unknown>) =>
    attempt.then(
      () => "signed in",
      () => {
        const { fetching, signInPayload } = store.getState().signIn;
        expect({ fetching, signInPayload }).toEqual({ fetching: false, signInPayload: null });
        const said = { dialog: store.getState().errorHandler.error, toast: toasts.pop() ?? null };
        dispatch({ type: "CLEAR_ERROR_MESSAGE" });
        return said;
      },
    );

  for (const { reply, dialog = null, toast = null, linkDialog = null, linkToast = linkDialog } of refusals) {
    service.next("POST", "sessions", reply);
    expect(await outcome(dispatch(signIn(mia))), JSON.stringify(reply)).toEqual({ dialog, toast });
    service.next("GET", "sessions", reply);
    const byLink = { dialog: linkDialog, toast: linkToast };
    expect(await outcome(dispatch(magicLinkGetData("link-ok"))), JSON.stringify(reply)).toEqual(byLink);
  }
  stop();
  expect(await deviceStorage.has("USER_DATA")).toBe(false);
  expect(await outcome(dispatch(signIn(mia)))).toBe("signed in");
});

test("the request carries what the server needs, and the last project is opened next", async () => {
  const { service, dispatch } = await startApp();
  const project = () => deviceStorage.read("LAST_ACCESSED_PROJECT_ID");
  const user = service.records.users.first({ email: "mia@example.org" });

  Strings.setLanguage("cy");
  await dispatch(enter(mia));
  Strings.setLanguage("en");
  const request = service.requests.find(({ method }) => method === "POST");
  expect(request?.query).toEqual({ locale: "dy" });
  expect(request?.body).toEqual({
    data: {
      type: "sessions",
      attributes: {
        ...mia,
        push_token: null,
        ip_address: "",
        user_agent: "web",
        project_code_id: "",
        project_invitation_id: "",
        partner_id: "1",
      },
    },
  });
  expect(await project()).toBe(String(user?.last_accessed_project_id));

  service.records.users.change(user?.id, { last_accessed_project_id: null });
  await dispatch(enterByLink());
  expect(await project(), "kept by a link").not.toBeNull();
  await dispatch(enter(mia));
  expect(await project(), "forgotten by a password").toBeNull();
});

const enterByLink = (): Thunk<Promise<void>> => async (dispatch) =>
  dispatch(completeSignIn(await dispatch(magicLinkGetData("link-ok")), "link"));

test("a sign-in by link forgets the remembered password of anybody else", async () => {
  const { service, store, dispatch } = await startApp();
  const remembered = () => store.getState().userSignInInfoReducer.userData;
  const remember = async (email_or_phone_number: string) => {
    const who = { email_or_phone_number, password: DEMONSTRATION_PASSWORD };
    dispatch(userSignInInfo({ username: email_or_phone_number, password: who.password, rememberMe: true }));
    return dispatch(signIn(who));
  };

  const session = await remember("mia@example.org");
  await dispatch(enterByLink());
  expect(remembered()).toMatchObject({ username: "mia@example.org", userId: sessionUser(session)?.id });

  await remember("max@example.org");
  await dispatch(enterByLink());
  expect(remembered()).toEqual({});

  // A wrong password doesn't prove whose username it is, so the credentials are dropped.
  service.next("POST", "sessions", refusal("Wrong"));
  await remember("mia@example.org").catch(() => undefined);
  await dispatch(enterByLink());
  expect(remembered()).toEqual({});
});
