import type { RecordDocument } from "../core/http";

interface Admission {
  project_role_id: number;
  multilingual_enabled: boolean;
  partner_privacy: { privacy_check?: boolean; privacy_text?: string };
}
export type ProjectCodeDocument = RecordDocument<Admission>;
export type InvitationDocument = RecordDocument<
  Admission & {
    state: "pending" | "accepted";
    existing_user_id: string | number | null;
    email: string;
    first_name: string;
    last_name: string;
  }
>;
