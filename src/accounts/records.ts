import type { RecordDocument } from "../core/http";
import { flag, number, type Of, orNull, record, text } from "../core/incoming";

/** Fields shared by project codes and invitations. */
const admission = {
  project_role_id: number,
  multilingual_enabled: flag,
  partner_privacy: record("partner's privacy notice", { privacy_check: flag, privacy_text: text }),
};
const project_codes = record("project_codes", admission);
export interface Admission extends Of<typeof project_codes> {}
export type ProjectCodeDocument = RecordDocument<Admission>;

const project_invitations = record("project_invitations", {
  ...admission,
  /** "pending" and "accepted" are valid; any other state, such as "expired", isn't. */
  state: text,
  existing_user_id: orNull(number),
  email: text,
  first_name: text,
  last_name: text,
});
export type InvitationDocument = RecordDocument<Of<typeof project_invitations>>;

export const accountsRecords = { project_codes, project_invitations };
