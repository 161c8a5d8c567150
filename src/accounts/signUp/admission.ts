import { Endpoints } from "../../core/Endpoints";
import {
  Abandoned,
  ApiClient,
  type Failure,
  firstDetail,
  firstTitle,
  isFailure,
  type MessageChoice,
  unusable,
  withRecord,
} from "../../core/http";
import { type RemoteState, remoteAction, remoteCases, type Slice, sliceReducer } from "../../core/remote";
import { Strings } from "../../core/texts";
import type { InvitationDocument, ProjectCodeDocument } from "../records";
import { LOGOUT_SUCCESS, type LogoutData } from "../session/signOut";

const detail: MessageChoice = (reason) => {
  const error = isFailure(reason) ? reason.data?.error : undefined;
  return typeof error === "object" && typeof error?.details === "string"
    ? error.details
    : firstDetail(reason);
};

/** Finds the project for an access code. */
export const projectCode = remoteAction("PROJECT_CODE", {
  call: (code: string) =>
    ApiClient.httpGet<ProjectCodeDocument>(
      `${Endpoints.PROJECT_CODE}/${encodeURIComponent(code)}?include=project`,
    ),
  accept(document, { getState }) {
    if (!getState().projectCode.fetching) throw new Abandoned("The user has begun anew");
    return withRecord(document);
  },
  payload: "projectCodePayload",
  message: detail,
});

/** The next screen for an invitation: sign-up for users without an account, otherwise sign-in. */
export function invitedTo(invitation: InvitationDocument) {
  const { state, existing_user_id = null } = invitation.data?.attributes ?? {};
  return state === "pending" && existing_user_id === null ? "SignUpScreen" : "LoginScreen";
}

function refusalOf(state: string | undefined): Failure | undefined {
  if (state === "pending" || state === "accepted") return undefined;
  const notices = Strings.APP_NOTICES;
  const titles = new Map([
    ["expired", notices.INVITATION_EXPIRED],
    ["declined", notices.INVITATION_DECLINED],
    ["withdrawn", notices.INVITATION_WITHDRAWN],
  ]);
  const title = titles.get(state ?? "") ?? notices.INVITATION_NOT_USABLE;
  return unusable(title);
}

/** Loads the invitation of a link. Invalid ones aren't stored, as the sign-up form would use them. */
export const checkProjectToken = remoteAction("PROJECT_TOKEN", {
  call: (token: string) =>
    ApiClient.httpGet<InvitationDocument>(`${Endpoints.PROJECT_INVITATIONS}/${encodeURIComponent(token)}`),
  accept(invitation) {
    const refusal = refusalOf(invitation?.data?.attributes?.state);
    if (refusal) throw refusal;
    return invitation;
  },
  payload: "projectInvitationData",
  message: firstTitle,
});

const DROPPED = "ADMISSION_DROPPED";

/** Removes the code or invitation when a user starts over at the welcome screen. */
export const dropAdmission = () => ({ type: DROPPED });

// A new code replaces the invitation and the other way round, as the forms use the latest one.
type CodeState = RemoteState<"projectCodePayload", ProjectCodeDocument>;
export const projectCodeReducer: Slice<CodeState> = sliceReducer(
  { fetching: false, projectCodePayload: null },
  {
    ...remoteCases(projectCode),
    [checkProjectToken.types.success]: () => ({ projectCodePayload: null }),
    [DROPPED]: () => ({ fetching: false, projectCodePayload: null }),
  },
);

type InvitationState = RemoteState<"projectInvitationData", InvitationDocument>;

/** Opening an invitation can sign the user out, so the invitation must survive the reset of the store. */
export const invitationReducer: Slice<InvitationState> = sliceReducer(
  { fetching: false, projectInvitationData: null },
  {
    ...remoteCases(checkProjectToken),
    [projectCode.types.success]: () => ({ projectInvitationData: null }),
    [DROPPED]: () => ({ projectInvitationData: null }),
    [LOGOUT_SUCCESS]: ({ logoutData }: { logoutData?: LogoutData }) =>
      logoutData?.invitationData ? { projectInvitationData: logoutData.invitationData } : {},
  },
);
