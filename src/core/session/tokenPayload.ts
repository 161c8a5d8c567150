/** What a token says about itself in its middle part. Throws for a text that is none. */
export function tokenPayload(token: string): unknown {
  const [, payload = ""] = token.split(".");
  return JSON.parse(atob(payload.replaceAll("-", "+").replaceAll("_", "/")));
}
