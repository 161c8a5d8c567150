/*
 * Describes the reply to a sign-in and finds its user, in a given document or the stored one.
 */
import { included, type RecordDocument, type Resource } from "../http/jsonApi";
import { type Of, record, text } from "../incoming";
import type { User } from "../project/records";
import { deviceStorage } from "../storage";

const sessions = record("sessions", { token: text });
export const sessionRecords = { sessions };

/** Reply to a sign-in: the session with its user. */
export type SignInDocument = RecordDocument<Of<typeof sessions>>;

/**
 * Falls back to the first included resource, whatever its type, when `included` finds no "users".
 */
export const sessionUser = (session: SignInDocument | null | undefined): Resource<User> | undefined =>
  included(session, "users")[0] ?? session?.included?.[0];

export const signedInUserId = async (): Promise<string | undefined> =>
  sessionUser(await deviceStorage.read("USER_DATA"))?.id;
