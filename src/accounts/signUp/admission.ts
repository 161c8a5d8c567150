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

/** Looks up the project that an access code opens. */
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

/** Where an invitation leads: whoever has no account yet signs up. */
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

/** Looks up the invitation that a link carries. One that lets nobody in is not kept: later forms go by it. */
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

/** Whoever begins anew at the start page takes nobody's code or invitation along. */
export const dropAdmission = () => ({ type: DROPPED });

// Each takes the place of the other: forms go by the one that has come last.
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

/** The invitation is all that outlives the sign-out which its own link causes. */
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
