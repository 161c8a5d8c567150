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

/** The language of the user's profile; English if the project's partner supports no other. */
export function languageOf(state: RootState): Language | undefined {
  if (!setSideMenuItems(state)) return undefined;
  if (!isMultilingual(state)) return "en";
  const profile = ownProfile(state);
  if (!profile) return undefined;
  return profile.language === "dy" || profile.language === "cy" ? "cy" : "en";
}

/**
 * Applies the user's language to the app and to requests. A choice that isn't synced yet overrides the profile; the
 * phone's saved choice is the fallback until the profile is loaded.
 */
export const applyLanguage = (): Thunk<Promise<void>> => async (_, getState) => {
  const [stored, untold] = [await deviceStorage.read("ENGLISH"), await deviceStorage.read("UNTOLD_LANGUAGE")];
  const isChoice = isMultilingual(getState());
  const language = (isChoice && untold) || languageOf(getState()) || stored;
  Strings.setLanguage(language === "cy" ? "cy" : "en");
  if (isChoice) await deviceStorage.write("ENGLISH", Strings.getLanguage());
};

/** Syncs the last chosen language to the user's profile, once online. */
export const tellLanguage = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const [id, language] = [await signedInUserId(), await deviceStorage.read("UNTOLD_LANGUAGE")];
  if (!id || !language || !isOnline(getState())) return;
  const data = { id, type: "users", attributes: { language: language === "cy" ? "dy" : "en" } };
  try {
    await dispatch(updateProfileDetail.inBackground({ data, id }));
    await dispatch(getProfileDetail.inBackground());
  } catch (reason) {
    if (mayHaveArrived(reason)) return;
  }
  const isLatest = (await deviceStorage.read("UNTOLD_LANGUAGE")) === language;
  if (isLatest) await deviceStorage.remove("UNTOLD_LANGUAGE");
};

/** Switches the app's language at once; the profile is synced when online. */
export const switchLanguage = (): Thunk<Promise<void>> => async (dispatch) => {
  const language: Language = Strings.getLanguage() === "cy" ? "en" : "cy";
  Strings.setLanguage(language);
  await deviceStorage.write("ENGLISH", language);
  await deviceStorage.write("UNTOLD_LANGUAGE", language);
  await dispatch(tellLanguage());
};
