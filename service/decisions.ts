/*
 * Carries out what staff decide about a person's picture, account, profile, request or text.
 * `decide` picks the handler for the matter, and the handler looks up the waiting item, changes
 * the records and in some cases notifies the person. Each handler calls `waiting` before it
 * changes anything, so a decision with nothing pending throws and leaves the records as they were.
 */
import { ownAvatar } from "./membership.ts";
import type { Records, User } from "./records.ts";
import { notify } from "./resources/conversations/notifications.ts";
import { offerMentor } from "./resources/matching/matching.ts";
import type { Stage } from "./stage.ts";
import type { Row } from "./table.ts";

type Decide = (stage: Stage, user: User, approved: boolean, reason: string) => void;

/** What staff can approve or decline. A decision applies to the person's latest pending item. */
const matters = {
  picture: (stage, user, approved, reason) => {
    // The pending picture is a field of the user, not a row, so the user is wrapped in a list that
    // is empty when nothing waits. Only the throw matters here, the result is dropped.
    waiting([user].filter(({ pending_avatar_id }) => pending_avatar_id));
    if (approved) user.avatar_id = ownAvatar(user);
    user.pending_avatar_id = null;
    if (approved) return tell(stage, user, "approved_avatar_moderation", "Your picture was approved");
    tell(stage, user, "declined_avatar_moderation", reason);
  },

  "account deletion": (stage, user, approved, reason) => {
    waiting([user].filter(({ deletion_state }) => deletion_state === "pending"));
    // Cleared for both outcomes, so deciding a second time throws.
    user.deletion_state = null;
    if (!approved) return tell(stage, user, "decline_user_deletion_request", reason);
    // Their messages stay in other people's conversations, but nobody can sign in to the account any more.
    Object.assign(user, { email: null, phone_number: null });
    for (const { id } of stage.records.sessions.where({ user_id: user.id }))
      stage.records.sessions.remove(id);
    stage.chat.hub.drop(user.id);
  },

  "mentor profile": (stage, user, approved, reason) => {
    const { records } = stage;
    const profile = waiting(ofUser(records, user, records.mentorProfiles.where({ submit_for_review: true })));
    if (approved) {
      user.approved_bio = user.biography;
      offerMentor(records, profile);
      return;
    }
    profile.submit_for_review = false;
    // The profile's own project is passed, so the notice doesn't fall back to the project the
    // person used last.
    tell(stage, user, "declined_mentor_profile", reason, profile.project_id);
  },

  "leave request": ({ records }, user, approved) => {
    const request = waiting(ofUser(records, user, records.mentorChangeRequests.where({ status: "pending" })));
    request.status = approved ? "approved" : "declined";
  },

  post: ({ records }, { id }, approved) => {
    const post = waiting(records.posts.where({ user_id: id, state: "pending" }));
    // A declined post is deleted, while a declined article stays as "rejected".
    if (approved) post.state = "approved";
    else records.posts.remove(post.id);
  },

  article: ({ records }, { id }, approved) => {
    const article = waiting(records.articles.where({ user_id: id, state: "flagged" }));
    article.state = approved ? "published" : "rejected";
  },
} satisfies Record<string, Decide>;

export type Matter = keyof typeof matters;

export const decide = (stage: Stage, matter: Matter, user: User, approved: boolean, reason: string) =>
  matters[matter](stage, user, approved, reason);

/**
 * Takes the last row, so callers must pass rows with the oldest first.
 */
function waiting<R extends Row>(rows: R[]): R {
  const newest = rows.at(-1);
  if (!newest) throw new Error("Nothing of theirs waits for this decision");
  return newest;
}

/** The rows that belong to one of the person's memberships. */
const ofUser = <R extends { project_user_id: number }>({ projectUsers }: Records, { id }: User, rows: R[]) =>
  rows.filter(({ project_user_id }) => projectUsers.get(project_user_id).user_id === id);

function tell(stage: Stage, user: User, notification_type: string, message: string, project_id?: number) {
  const [member] = stage.records.projectUsers.where({ user_id: user.id });
  // The first known project wins: the given one, the last accessed one, that of the first
  // membership, then 0. With no project given, none accessed and a first membership in project 7,
  // the notice goes to 7.
  const project = project_id ?? user.last_accessed_project_id ?? member?.project_id ?? 0;
  notify(stage, { user_id: user.id, project_id: project, notification_type, message });
}
