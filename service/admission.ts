import type { ApiRequest } from "./api/request.ts";
import { joinProject } from "./membership.ts";
import type { Role, User } from "./records.ts";

export type ProjectCode = { id: number; code: string; project_id: number; role: Role };

export type ProjectInvitation = {
  id: number;
  token: string;
  state: "pending" | "accepted" | "expired";
  existing_user_id: number | null;
  email: string;
  first_name: string;
  last_name: string;
  project_id: number;
  role: Role;
};

/** The project code or invitation sent with a sign-up or sign-in. */
export const entranceOf = (request: ApiRequest): ProjectInvitation | ProjectCode | undefined =>
  request.records.projectInvitations.find(request.text("project_invitation_id")) ??
  request.records.projectCodes.find(request.text("project_code_id"));

/** Makes the user a member of the project. */
export function admit(request: ApiRequest, user: User): void {
  const { records } = request;
  const entrance = entranceOf(request);
  if (!entrance) return;
  if ("state" in entrance) {
    if (entrance.state === "expired") return;
    entrance.state = "accepted";
  }
  const { project_id, role } = entrance;
  // Opens the project that the invitation is for.
  user.last_accessed_project_id = project_id;
  if (records.projectUsers.first({ user_id: user.id, project_id })) return;
  joinProject(records, user, records.projects.get(project_id), role);
}
