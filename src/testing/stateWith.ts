import type { MembershipAttributes, PartnerAttributes, ProjectAttributes, Role } from "../core/project";
import type { Action } from "../core/remote";
import type { RootState } from "../core/state";
import { AppReducer } from "../store";

interface Situation {
  role?: Role;
  isSuperAdmin?: boolean;
  membership?: Partial<MembershipAttributes>;
  project?: Partial<ProjectAttributes>;
  partner?: Partial<PartnerAttributes>;
  profile?: Record<string, unknown>;
  /** What has happened since. */
  since?: Action[];
}

/** The state of somebody who has just started the app in a project of this kind. */
export function stateWith({
  role,
  isSuperAdmin,
  membership,
  project,
  partner,
  profile,
  since = [],
}: Situation): RootState {
  const replies = [
    {
      type: "GET_SELECTED_PROJECT_SUCCESS",
      selectedProjectPayload: {
        data: { id: "1", attributes: project },
        included: [{ type: "partners", id: "1", attributes: partner }],
      },
    },
    {
      type: "GET_USER_DETAIL_SUCCESS",
      userDetailPayload: {
        data: [{ id: "7", attributes: { project_id: 1, ...membership } }],
        included: [
          { type: "users", id: "3", attributes: { super_admin: isSuperAdmin } },
          { type: "project_roles", id: "1", attributes: { name: role } },
        ],
      },
    },
    ...(profile
      ? [
          {
            type: "GET_PROFILE_DETAIL_SUCCESS",
            profileDetailPayload: { data: { id: "3", attributes: profile } },
          },
        ]
      : []),
    ...since,
  ];
  return replies.reduce(AppReducer, AppReducer(undefined, { type: "start" }));
}
