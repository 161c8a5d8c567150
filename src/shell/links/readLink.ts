import { Config } from "../../core/Config";
import { tokenPayload } from "../../core/session/tokenPayload";

/**
 * A parsed deep link. All values are untrusted input: ids are checked to be digits, tokens to be a single path segment.
 */
export type Link =
  | { asksFor: "invitation"; token: string }
  | { asksFor: "new password"; token: string }
  | { asksFor: "confirmed e-mail"; id: string }
  | { asksFor: "confirmed phone"; id: string }
  /** `appointment`: the link's reply to an appointment in this channel. */
  | { asksFor: "channel"; id: number; appointment: string }
  | { asksFor: "sign-up"; code: string }
  | { asksFor: "session"; id: string }
  | { asksFor: "sign-in page" }
  | { asksFor: "welcome" }
  /** A sign-in link that can't be parsed. */
  | { asksFor: "explanation" };

const scheme = /^tavoraapp:\/\//i;

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** A path segment without its query. Rejects dots alone, which would be path traversal in a request. */
function segment(value: string | undefined): string | undefined {
  const found = decoded(value?.split(/[?#]/)[0] ?? "").trim();
  return /^\.*$/.test(found) ? undefined : found;
}

const digits = (value: string | undefined) => /^\d{1,15}/.exec(value ?? "")?.[0];

/** The first parameter whose name contains the word: "abc" for "?project_code=abc". */
function parameter(query: string, word: string): string | undefined {
  // Linear time, as links can be of any length.
  for (const part of query.split(/[?&]/)) {
    const equals = part.indexOf("=");
    const name = part.slice(0, Math.max(equals, 0));
    if (name.includes(word) && !name.includes("#")) return segment(part.slice(equals + 1));
  }
  return undefined;
}

/** The session id is the middle part of a sign-in token. */
function sessionId(token: string | undefined): string | undefined {
  if (token?.split(".").length !== 3) return undefined;
  try {
    const { session_id } = tokenPayload(token) as { session_id?: unknown };
    return segment(String(session_id ?? ""));
  } catch {
    return undefined;
  }
}

const hostOf = (address: string) => /^https?:\/\/([^/?#]*)/i.exec(address)?.[1]?.toLowerCase();

/** Only links of the service's own site are followed. */
function isForeign(address: string): boolean {
  const host = hostOf(address);
  return host !== undefined && host !== (Config.LINK_HOST.toLowerCase() || hostOf(Config.WEB_CLIENT_URL));
}

/**
 * Parses a link of the app's URL scheme or of the service's site. Undefined if the link has nothing to offer to a
 * signed-in user.
 */
export function readLink(address: string, isSignedIn: boolean): Link | undefined {
  const link = address.trim().replace(scheme, "");
  const elements = isForeign(link) ? [] : link.split("/");
  const [, , , kind = "", value] = elements;
  const has = (word: string) => elements.includes(word);
  const token = segment(value);
  const id = digits(value);

  if (has("invitations") && token) return { asksFor: "invitation", token };
  if (!isSignedIn) {
    if (has("passwords") && token) return { asksFor: "new password", token };
    if (has("emails") && id) return { asksFor: "confirmed e-mail", id };
    if (has("phone_numbers") && id) return { asksFor: "confirmed phone", id };
  }
  if (has("channels") && id && isSignedIn)
    return { asksFor: "channel", id: Number(id), appointment: value ?? "" };

  if (elements.length === 4) {
    const code = parameter(kind, "project_code");
    if (code) return { asksFor: "sign-up", code };
    if (kind.slice(0, kind.lastIndexOf("=") + 1).includes("session")) {
      const session = sessionId(parameter(kind, "session"));
      return session ? { asksFor: "session", id: session } : { asksFor: "explanation" };
    }
  }
  if (segment(kind) === "sign-in") return { asksFor: "sign-in page" };
  return isSignedIn ? undefined : { asksFor: "welcome" };
}

/** These links are followed before the app loads its data, as they may replace the session. */
export const mayReplaceSession = ({ asksFor }: Link) => asksFor === "invitation" || asksFor === "session";
