import { included, type RecordDocument, type Resource } from "../http/jsonApi";
import { deviceStorage } from "../storage";

/** What the server answers to a sign-in: the session and its user. */
export type SignInDocument = RecordDocument<{ token: string }>;

export interface SignedInUser {
  email: string;
  verified_at: string | null;
  last_accessed_project_id: string | number | null;
}

export const sessionUser = (session: SignInDocument | null | undefined): Resource<SignedInUser> | undefined =>
  included<SignedInUser>(session, "users")[0] ?? session?.included?.[0];

export const signedInUserId = async (): Promise<string | undefined> =>
  sessionUser(await deviceStorage.read("USER_DATA"))?.id;
