import { localeNow } from "../accounts/data";
import {
  getProfileDetail,
  isMultilingual,
  ownProfile,
  setSideMenuItems,
  updateProfileDetail,
} from "../core/project";
import { signedInUserId } from "../core/session/signInDocument";
import type { RootState, Thunk } from "../core/state";
import { deviceStorage } from "../core/storage";
import { type Language, Strings } from "../core/texts";

/** The language of the user's profile; English wherever the project's partner offers no other. */
export function languageOf(state: RootState): Language | undefined {
  if (!setSideMenuItems(state)) return undefined;
  if (!isMultilingual(state)) return "en";
  const profile = ownProfile(state);
  if (!profile) return undefined;
  return profile.language === "dy" || profile.language === "cy" ? "cy" : "en";
}

/** Speaks the user's language, on the screens and with the server. Until it is known the phone's choice counts. */
export const applyLanguage = (): Thunk<Promise<void>> => async (_, getState) => {
  const stored = (await deviceStorage.read("ENGLISH")) === "cy" ? "cy" : "en";
  const language = languageOf(getState()) ?? stored;
  Strings.setLanguage(language);
  if (isMultilingual(getState())) await deviceStorage.write("ENGLISH", language);
};

const otherLanguage = (): Language => (Strings.getLanguage() === "cy" ? "en" : "cy");

/** At once on the screens; the profile follows when the server answers. */
export const switchLanguage = (): Thunk<Promise<void>> => async (dispatch) => {
  const language = otherLanguage();
  Strings.setLanguage(language);
  await deviceStorage.write("ENGLISH", language);
  const id = await signedInUserId();
  if (!id) return;
  const data = { id, type: "users", attributes: { language: localeNow() } };
  await dispatch(updateProfileDetail({ data, id }));
  await dispatch(getProfileDetail.inBackground());
};
