import { pictureAddress } from "../device/pictureAddress";
import type { SavedForm } from "../persistence";
import { person } from "../project/selectors";
import { type Slice, sliceReducer } from "../remote";
import type { RootState, Thunk } from "../state";
import { rememberedCredentials } from "../storage";

/** Who signed in last, for the one-tap sign-in. */
export interface RememberedSignIn {
  username?: string;
  password?: string;
  rememberMe?: boolean;
  image?: string;
  fullName?: string;
  type?: string;
  pushNotificationToken?: string;
  /** Whose credentials these are. */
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

/** Replaces the remembered sign-in as a whole. */
export const userSignInInfo =
  (userData: RememberedSignIn): Thunk =>
  (dispatch) => {
    dispatch({ type: "USER_DATA", userData });
  };

/**
 * The remembered sign-in together with the name and picture that the current project knows of the user; between
 * two projects, when none is loaded, with those that are remembered.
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

/** Saved without name and password, which lie in protected storage, and only for as long as the user wants. */
export const savedSignIn: SavedForm<{ userData: RememberedSignIn }> = {
  toParts: ({ userData: { username, password, ...others } }) => ({ whole: { userData: others } }),
  fromParts: ({ whole }) => ({ userData: { ...(whole as { userData: RememberedSignIn }).userData } }),
  async saveSecret({ userData: { username, password, rememberMe } }) {
    if (!rememberMe) await rememberedCredentials.remove();
    // Without a password here, the storage may merely have been unreadable at the start.
    else if (password) await rememberedCredentials.write({ username, password });
  },
  withSecret: async ({ userData }) => ({
    userData: { ...userData, ...(userData.rememberMe && (await rememberedCredentials.read())) },
  }),
};
