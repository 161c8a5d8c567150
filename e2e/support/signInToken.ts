/** What a sign-in link carries for a session. */
export const signInToken = (session_id: string) =>
  `link.${Buffer.from(JSON.stringify({ session_id })).toString("base64url")}.token`;
