/** Decodes the payload of a JWT without verifying it. Throws if the text isn't a JWT. */
export function tokenPayload(token: string): unknown {
  const [, payload = ""] = token.split(".");
  return JSON.parse(atob(payload.replaceAll("-", "+").replaceAll("_", "/")));
}
