/*
 * Produces a RootState for tests by sending made-up server replies through the app's own
 * AppReducer, so the state is derived the way the app derives it. The parts of the situation go
 * into the replies for project, user and, if given, profile. The actions in `since` come last and
 * therefore act on a state that is already loaded.
 */
import type { Membership, Partner, Project, Role, User } from "../core/project";
import type { Action } from "../core/remote";
import type { RootState } from "../core/state";
import { AppReducer } from "../store";

interface Situation {
  role?: Role;
  isSuperAdmin?: boolean;
  user?: Partial<User>;
  membership?: Partial<Membership>;
  project?: Partial<Project>;
  /** The project's surveys by the names of their relationships. */
  surveys?: Record<string, string>;
  partner?: Partial<Partner>;
  profile?: Record<string, unknown>;
  /** Actions dispatched after loading. */
  since?: Action[];
}

/** The state of a user who has just opened the app in this kind of project. */
export function stateWith({
  role,
  isSuperAdmin,
  user,
  membership,
  project,
  surveys = {},
  partner,
  profile,
  since = [],
}: Situation): RootState {
  // `{ intro: "5" }` becomes `{ intro: { data: { type: "surveys", id: "5" } } }`, the form of a
  // relationship in the reply.
  const related = Object.entries(surveys).map(([name, id]) => [name, { data: { type: "surveys", id } }]);
  const relationships = Object.fromEntries(related);
  const replies = [
    {
      type: "GET_SELECTED_PROJECT_SUCCESS",
      selectedProjectPayload: {
        data: { id: "1", attributes: project, relationships },
        included: [{ type: "partners", id: "1", attributes: partner }],
      },
    },
    {
      type: "GET_USER_DETAIL_SUCCESS",
      userDetailPayload: {
        data: [{ id: "7", attributes: { project_id: 1, ...membership } }],
        included: [
          { type: "users", id: "3", attributes: { super_admin: isSuperAdmin, ...user } },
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
  // The undefined state makes the reducer supply its initial state, from which the replies are
  // applied in order.
  return replies.reduce(AppReducer, AppReducer(undefined, { type: "start" }));
}
