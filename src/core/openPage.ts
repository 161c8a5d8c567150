import { navigationRef } from "./navigation";
import { openLink } from "./openLink";
import { isShowable } from "./showable";
import type { Thunk } from "./state";

/** Shows a page from elsewhere inside the app. What the app may not show itself, the phone opens. */
export const openPage =
  (address: string, title?: string): Thunk =>
  (dispatch) => {
    if (!isShowable(address)) dispatch(openLink(address));
    else navigationRef.navigate("PolicyScreen", { screenKey: "survey", surveyUrl: address, title });
  };
