import { pictureAddress } from "../device/pictureAddress";
import type { SavedForm } from "../persistence";
import { person } from "../project/selectors";
import { type Slice, sliceReducer } from "../remote";
import type { RootState, Thunk } from "../state";
import { rememberedCredentials } from "../storage";

/** Last user, for the one-tap sign-in. */
export interface RememberedSignIn {
  username?: string;
  password?: string;
  rememberMe?: boolean;
  image?: string;
  fullName?: string;
  type?: string;
  pushNotificationToken?: string;
  /** Owner of the stored name and password */
  userId?: string;
}

const userSignInInfoReducer: Slice<{ userData: RememberedSignIn }> = sliceReducer(
  { userData: {} },
  {
    USER_DATA: ({ userData }: { userData: RememberedSignIn }) => ({ userData }),
  },
);
export default userSignInInfoReducer;

export const rememberedSignIn = (state: RootState) => state.userSignInInfoReducer.userData;

/** Replaces all fields, without merging. */
export const userSignInInfo =
  (userData: RememberedSignIn): Thunk =>
  (dispatch) => {
    dispatch({ type: "USER_DATA", userData });
  };

/**
 * The remembered sign-in with the user's current name and picture. While no project is loaded, falls back to the
 * remembered ones.
 */
export function getUserData(state: RootState): RememberedSignIn {
  const { username, password, rememberMe, pushNotificationToken, userId, ...known } = rememberedSignIn(state);
  const user = person(state);
  return {
    username,
    password,
    rememberMe,
    pushNotificationToken,
    userId,
    image: (user ? pictureAddress(user.attributes?.avatar_id, 500) : known.image) ?? "",
    fullName: (user ? user.attributes?.first_name : known.fullName) ?? "",
    type: (user ? user.type : known.type) ?? "",
  };
}

/** Name and password are saved to protected storage instead, and only with "remember me". */
export const savedSignIn: SavedForm<{ userData: RememberedSignIn }> = {
  toParts: ({ userData: { username, password, ...others } }) => ({ whole: { userData: others } }),
  fromParts: ({ whole }) => ({ userData: { ...(whole as { userData: RememberedSignIn }).userData } }),
  async saveSecret({ userData: { username, password, rememberMe } }) {
    if (!rememberMe) await rememberedCredentials.remove();
    // No password may mean that protected storage was unreadable at the start: keep what it holds.
    else if (password) await rememberedCredentials.write({ username, password });
  },
  withSecret: async ({ userData }) => ({
    userData: { ...userData, ...(userData.rememberMe && (await rememberedCredentials.read())) },
  }),
};
