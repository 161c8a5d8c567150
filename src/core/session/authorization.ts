import { deviceStorage } from "../storage";

export const tokenHeader = (token: string) => `Token token="${token}"`;

/**
 * The auth token, or null when signed out. A sign-in without a usable token is deleted, so that the user can sign in
 * again. Rejects (and deletes nothing) if the storage fails.
 */
async function sessionToken(): Promise<string | null> {
  const session = await deviceStorage.readOrFail("USER_DATA");
  const token = session?.data?.attributes?.token;
  if (token) return token;
  if ((await deviceStorage.has("USER_DATA")) || (await deviceStorage.has("LOGGED_IN"))) {
    await deviceStorage.remove("USER_DATA", "LOGGED_IN");
  }
  return null;
}

export async function authorization(): Promise<string | null> {
  const token = await sessionToken();
  return token && tokenHeader(token);
}

export const isSignedIn = (): Promise<boolean> =>
  sessionToken().then(
    (token) => token !== null,
    () => false,
  );
