import { isOnline } from "../core/connectivity";
import { mayHaveArrived } from "../core/http";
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

/**
 * Speaks the user's language, on the screens and with the server. A choice that the server hasn't heard of counts
 * more than the profile; until that is known the phone's choice counts.
 */
export const applyLanguage = (): Thunk<Promise<void>> => async (_, getState) => {
  const [stored, untold] = [await deviceStorage.read("ENGLISH"), await deviceStorage.read("UNTOLD_LANGUAGE")];
  const isChoice = isMultilingual(getState());
  const language = (isChoice && untold) || languageOf(getState()) || stored;
  Strings.setLanguage(language === "cy" ? "cy" : "en");
  if (isChoice) await deviceStorage.write("ENGLISH", Strings.getLanguage());
};

/** Writes the language that the user has chosen last into the profile, as soon as there is a connection. */
export const tellLanguage = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const [id, language] = [await signedInUserId(), await deviceStorage.read("UNTOLD_LANGUAGE")];
  if (!id || !language || !isOnline(getState())) return;
  const data = { id, type: "users", attributes: { language: language === "cy" ? "dy" : "en" } };
  try {
    await dispatch(updateProfileDetail({ data, id }));
    await dispatch(getProfileDetail.inBackground());
  } catch (reason) {
    if (mayHaveArrived(reason)) return;
  }
  const isLatest = (await deviceStorage.read("UNTOLD_LANGUAGE")) === language;
  if (isLatest) await deviceStorage.remove("UNTOLD_LANGUAGE");
};

/** At once on the screens; the profile follows when the server can be reached. */
export const switchLanguage = (): Thunk<Promise<void>> => async (dispatch) => {
  const language: Language = Strings.getLanguage() === "cy" ? "en" : "cy";
  Strings.setLanguage(language);
  await deviceStorage.write("ENGLISH", language);
  await deviceStorage.write("UNTOLD_LANGUAGE", language);
  await dispatch(tellLanguage());
};
