import { Config } from "../../core/Config";
import { tokenPayload } from "../../core/session/tokenPayload";

/** What a link asks for. Everything in it comes from outside: ids are digits, tokens a single path segment. */
export type Link =
  | { asksFor: "invitation"; token: string }
  | { asksFor: "new password"; token: string }
  | { asksFor: "confirmed e-mail"; id: string }
  | { asksFor: "confirmed phone"; id: string }
  /** `appointment` is the link's own word on an appointment in this channel, which the chat answers. */
  | { asksFor: "channel"; id: number; appointment: string }
  | { asksFor: "sign-up"; code: string }
  | { asksFor: "session"; id: string }
  | { asksFor: "sign-in page" }
  | { asksFor: "welcome" }
  /** A sign-in link that cannot be read. */
  | { asksFor: "explanation" };

const scheme = /^tavoraapp:\/\//i;

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** A link's value without its query. Dots alone would climb up in the path of a request. */
function segment(value: string | undefined): string | undefined {
  const found = decoded(value?.split(/[?#]/)[0] ?? "").trim();
  return /^\.*$/.test(found) ? undefined : found;
}

const digits = (value: string | undefined) => /^\d{1,15}/.exec(value ?? "")?.[0];

/** The first parameter whose name holds the word: "abc" of "?project_code=abc". */
function parameter(query: string, word: string): string | undefined {
  // Links may be endless: each part is looked at once.
  for (const part of query.split(/[?&]/)) {
    const equals = part.indexOf("=");
    const name = part.slice(0, Math.max(equals, 0));
    if (name.includes(word) && !name.includes("#")) return segment(part.slice(equals + 1));
  }
  return undefined;
}

/** The middle part of a sign-in token names the session that waits on the server. */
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

/** The app follows no other site than the service's own. */
function isForeign(address: string): boolean {
  const host = hostOf(address);
  return host !== undefined && host !== (Config.LINK_HOST.toLowerCase() || hostOf(Config.WEB_CLIENT_URL));
}

/**
 * Reads a link of the app's own scheme or of the service's site: a scheme, nothing, a host, then what counts.
 * Nothing for a signed-in user whom the link has nothing to offer.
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

/** These are followed before the app loads anything: they may put another session in place of this one. */
export const mayReplaceSession = ({ asksFor }: Link) => asksFor === "invitation" || asksFor === "session";
