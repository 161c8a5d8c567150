import { navigationRef } from "./navigation";
import { openLink } from "./openLink";
import { isShowable } from "./showable";
import type { Thunk } from "./state";

/** Shows a web page inside the app. Addresses that aren't allowed inside open in the phone's browser. */
export const openPage =
  (address: string, title?: string): Thunk =>
  (dispatch) => {
    if (!isShowable(address)) dispatch(openLink(address));
    else navigationRef.navigate("PolicyScreen", { screenKey: "survey", surveyUrl: address, title });
  };
