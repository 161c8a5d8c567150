import { deviceStorage } from "../storage";

export const tokenHeader = (token: string) => `Token token="${token}"`;

/**
 * The header that proves who is signed in, or null. A stored sign-in without a token can prove nothing to
 * anybody: it is removed, so that the user can sign in again. Rejects when the storage fails.
 */
export async function authorization(): Promise<string | null> {
  const session = await deviceStorage.readOrFail("USER_DATA");
  const token = session?.data?.attributes?.token;
  if (token) return tokenHeader(token);
  if (await deviceStorage.has("USER_DATA")) await deviceStorage.remove("USER_DATA", "LOGGED_IN");
  return null;
}
