/*
 * Shows and changes the signed-in user's own profile. Both handlers go through ownUser, which
 * hands back the request's user object, and changes are written straight into that object. The
 * reply is built from the same object afterwards, so it shows the new values. Ethnicity is kept
 * apart in the secrets and is sent as a resource of its own.
 */
import { pick, type Resource, resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import type { Routes } from "../../api/routes.ts";
import { DEFAULT_AVATARS } from "../../pictures/avatars.ts";
import type { User } from "../../records.ts";
import { projectOf } from "../programme/badges.ts";
import { ethnicityId } from "./ethnicities.ts";

export const users: Routes = {
  "GET users/:id": (request) => {
    const { records, membership } = request;
    const user = ownUser(request);
    // The membership this request runs under goes first and is taken out of the rest, so it isn't
    // listed twice.
    const others = records.projectUsers.where({ user_id: user.id }).filter(({ id }) => id !== membership?.id);
    const memberships = membership ? [membership, ...others] : others;
    const { ethnicity_id } = records.secrets.get(user.id);
    const included: Resource[] = [
      ...memberships.map((each) => resource("project_users", pick(each, "project_id"))),
      ...memberships.map((each) => projectOf(records, each)),
    ];
    // The resource is left out altogether when no ethnicity has been stored.
    if (ethnicity_id) included.push(resource("user_pii_details", { id: user.id, ethnicity_id }));
    return { data: userResource(request, user), included };
  },

  "PUT users/:id": change,
  "PATCH users/:id": change,
};

function change(request: ApiRequest) {
  const { records } = request;
  const user = ownUser(request);
  const phone = request.text("phone_number");
  // Keeping one's own number is no conflict, hence the comparison of ids. The check comes before
  // the first write, so a refusal leaves the profile as it was.
  if (phone && records.users.where({ phone_number: phone }).some(({ id }) => id !== user.id)) {
    refuse(422, "phone_number - has already been taken");
  }
  const ethnicity_id = ethnicityId(request.text("ethnicity_description"));
  // A description that yields no id leaves the stored ethnicity alone.
  if (ethnicity_id) records.secrets.change(user.id, { ethnicity_id });
  // Uploaded pictures need approval before others see them; default avatars, which have no name, don't.
  const avatar = request.text("avatar_id");
  const isOwn = Boolean(request.attributes.avatar_filename);
  // An uploaded picture waits beside the approved one. Choosing a default avatar takes effect at
  // once and also drops a picture that is still waiting.
  if (avatar)
    Object.assign(
      user,
      isOwn ? { pending_avatar_id: avatar } : { avatar_id: avatar, pending_avatar_id: null },
    );
  // These names are the fields asked for from the request; others, such as verified_at, are not
  // among them.
  const sent = request.changes<User>(
    ...([
      "first_name",
      "last_name",
      "email",
      "phone_number",
      "postcode",
      "dob",
      "gender",
      "gender_description",
    ] as const),
    ...(["language", "push_token", "notification_type", "deletion_state"] as const),
    ...(["skills", "tasks", "biography", "custom_message"] as const),
  );
  const opened = request.text("last_accessed_project_id");
  if (opened) user.last_accessed_project_id = Number(opened);
  return { data: userResource(request, Object.assign(user, sent)) };
}

/**
 * The owner sees the waiting picture in place of the approved one: with avatar_id "3" and
 * pending_avatar_id "7", the reply has avatar_id "7" and is_avatar_in_moderation true. The pending
 * field itself is not sent.
 */
const userResource = ({ membership }: ApiRequest, { pending_avatar_id, ...user }: User) =>
  resource("users", {
    ...user,
    avatar_id: pending_avatar_id ?? user.avatar_id,
    is_avatar_in_moderation: pending_avatar_id !== null,
    default_avatars: DEFAULT_AVATARS,
    "is_mentor?": membership?.role === "mentor",
    "is_mentee?": membership?.role === "mentee",
  });

/**
 * The id in the path is text, so the number is turned into text before comparing.
 */
const ownUser = (request: ApiRequest): User =>
  String(request.user.id) === request.param() ? request.user : refuse(403, "Forbidden");
