import { expect, test } from "vitest";
import { DEMONSTRATION_PASSWORD } from "../../../service/index.ts";
import { Strings } from "../../core/texts";
import { startApp } from "../../testing";
import { enter } from "../session/completeSignIn";
import { checkProjectToken, dropAdmission, invitedTo, projectCode } from "./admission";

const notices = Strings.APP_NOTICES;

test("an invitation leads on, or says why not and leaves nothing behind for later forms", async () => {
  const { service, store, dispatch } = await startApp();
  const follow = async (state: string | undefined, existing_user_id?: number) => {
    const attributes = { state, existing_user_id, email: "nell@example.org" };
    service.next("GET", "project_invitations", { body: { data: { id: "1", attributes } } });
    return dispatch(checkProjectToken("token")).then(invitedTo, () => store.getState().errorHandler.error);
  };
  expect(await follow("expired")).toBe(notices.INVITATION_EXPIRED);
  expect(await follow("declined")).toBe(notices.INVITATION_DECLINED);
  expect(await follow("withdrawn")).toBe(notices.INVITATION_WITHDRAWN);
  expect(await follow("constructor")).toBe(notices.INVITATION_NOT_USABLE);
  expect(await follow(undefined)).toBe(notices.INVITATION_NOT_USABLE);
  expect(store.getState().checkProjectToken.projectInvitationData).toBeNull();

  expect(await follow("pending")).toBe("SignUpScreen");
  expect(await follow("pending", 7)).toBe("LoginScreen");
  expect(await follow("accepted")).toBe("LoginScreen");
  expect(store.getState().checkProjectToken.projectInvitationData?.data?.id).toBe("1");
});

test("a form has one admission: the one that came last, and none from before the start page", async () => {
  const { store, dispatch } = await startApp();
  const held = () => {
    const { projectCode, checkProjectToken } = store.getState();
    return [projectCode.projectCodePayload !== null, checkProjectToken.projectInvitationData !== null];
  };
  await dispatch(projectCode("ORCH33"));
  await dispatch(checkProjectToken("new"));
  expect(held()).toEqual([false, true]);
  await dispatch(projectCode("ORCH33"));
  expect(held()).toEqual([true, false]);
  dispatch(dropAdmission());
  expect(held()).toEqual([false, false]);

  await dispatch(projectCode("ORCH33"));
  await dispatch(enter({ email_or_phone_number: "mia@example.org", password: DEMONSTRATION_PASSWORD }));
  expect(held(), "used up").toEqual([false, false]);

  const late = dispatch(projectCode("ORCH33"));
  dispatch(dropAdmission());
  await expect(late).rejects.toThrow("begun anew");
  expect(held()).toEqual([false, false]);
});
