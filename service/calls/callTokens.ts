import { createHmac, randomBytes } from "node:crypto";

/** The user and the room that a token is valid for. */
export type Admission = { room: string; user: number };

const key = randomBytes(32);
const signature = (text: string) => createHmac("sha256", key).update(text).digest("base64url");

/** A JWT like the real service's, as the app reads its expiry. */
export function callToken(admission: Admission): string {
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString("base64url");
  const exp = Math.floor(Date.now() / 1000) + 86_400;
  const text = `${part({ alg: "HS256", typ: "JWT" })}.${part({ ...admission, exp })}`;
  return `${text}.${signature(text)}`;
}

export function readToken(token: string | null): Admission | undefined {
  const [head, payload = "", signed] = token?.split(".") ?? [];
  if (signed !== signature(`${head}.${payload}`)) return undefined;
  return JSON.parse(Buffer.from(payload, "base64url").toString());
}
