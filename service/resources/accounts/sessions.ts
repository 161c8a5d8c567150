/*
 * Signs users in by password or by a link sent to them, and signs them out by removing the
 * session. Both ways find the user by contact and store a session. The password route answers with
 * the token at once, while the link route puts the session's id into the link, and the GET route
 * later answers that id with the token. Registration shares the contact lookup to see whether a
 * contact is taken.
 */
import { randomBytes } from "node:crypto";
import { admit } from "../../admission.ts";
import { type Document, pick, resource } from "../../api/documents.ts";
import { Refusal, refuse } from "../../api/refusal.ts";
import type { Routes } from "../../api/routes.ts";
import type { Records, Session, User } from "../../records.ts";

export const sessions: Routes = {
  "POST sessions": (request) => {
    const { records } = request;
    const user = userByContact(records, request.text("email_or_phone_number"));
    if (!user || records.secrets.get(user.id).password !== request.text("password")) {
      return refuse(401, "Sign in failed", "Your email address, phone number or password is not right");
    }
    // This comes after the password check, so the hint about verifying goes to someone who gave
    // the right password. No session has been started yet.
    if (!user.verified_at) refuse(403, "Please verify your email");
    admit(request, user);
    // A sign-in without a push token keeps the one stored earlier.
    if (request.text("push_token")) user.push_token = request.text("push_token");
    return signInDocument(startSession(records, user), user);
  },

  "POST sso_tokens": (request) => {
    const { records, stage, origin } = request;
    const to = request.text("email_or_phone_number");
    const user = userByContact(records, to);
    if (!user) return refuse(404, { title: "User not found", code: 100 });
    const session = startSession(records, user);
    stage.sent.push({ to, kind: "sign-in link", value: `${origin}${signInLink(session)}` });
    return { data: resource("sso_tokens", { id: session.id }) };
  },

  // For sign-in links. The link contains only the session's id, which therefore also serves as the token.
  "GET sessions/:id": (request) => {
    const { records } = request;
    const session = records.sessions.find(request.param());
    if (!session) throw new Refusal(401, { error: "Unauthorized" });
    return signInDocument(session, records.users.get(session.user_id));
  },

  "DELETE sessions/:id": (request) => {
    request.records.sessions.remove(request.param());
    // A Response with status 204 must have a null body; the constructor throws on any other.
    return new Response(null, { status: 204 });
  },
};

/**
 * Case and outer spaces don't matter for an email, nor spaces anywhere in a phone number: "07 12"
 * finds "0712". The checks for "" keep a blank contact from matching a user whose stored value is
 * blank.
 */
export function userByContact(records: Records, contact: string): User | undefined {
  const email = contact.trim().toLowerCase();
  const phone = contact.replace(/\s/g, "");
  return records.users.all.find(
    (user) =>
      (email !== "" && user.email?.toLowerCase() === email) ||
      (phone !== "" && user.phone_number?.replace(/\s/g, "") === phone),
  );
}

/**
 * The id comes out as 16 hex digits and the token as 32, since each random byte gives two.
 */
export const startSession = (records: Records, user: User): Session =>
  records.sessions.add({
    id: randomBytes(8).toString("hex"),
    token: randomBytes(16).toString("hex"),
    user_id: user.id,
  });

/** The path of a sign-in link. The middle part of the token is the session's id. */
export function signInLink({ id }: Session): string {
  // The base64url alphabet has no "+", "/", "=" or ".", so the text needs no escaping in the query
  // and the dots around it stay clear separators.
  const token = Buffer.from(JSON.stringify({ session_id: id })).toString("base64url");
  return `/?session=link.${token}.token`;
}

const signInDocument = (session: Session, user: User): Document => ({
  data: resource("sessions", pick(session, "token")),
  included: [resource("users", pick(user, "email", "verified_at", "last_accessed_project_id"))],
});
