import { isOnline } from "./connectivity";
import { type Slice, sliceReducer } from "./remote";
import type { Thunk } from "./state";

/** Flags that screens set for each other; unset until then. Whoever handles a request resets its flag first. */
interface Marks {
  /** The mentee is choosing a mentor. */
  chooseYourMentor?: boolean;
  /** The mentee is viewing a proposed mentor. */
  chooseAsMentor?: boolean;
  /** Home requests live counts from the menu. */
  connectionOfSocket?: boolean;
  /** Requests a check whether a certificate is available. */
  downloadIcon?: boolean;
  /** A badge has been viewed. */
  animation?: boolean;
  /** Last route opened from the menu */
  screenName?: string;
}

const mark =
  <Name extends keyof Marks>(type: string, name: Name) =>
  (value: NonNullable<Marks[Name]>) => ({ type, [name]: value });

export const mentorData = mark("DATA", "chooseYourMentor");
export const chosseYourMentorData = mark("MENTOR_DATA", "chooseAsMentor");
export const connectionData = mark("SOCKET_CONNECT", "connectionOfSocket");
/** Resets the request for live counts, once the phone is online. */
export const takeBackConnectionRequest = (): Thunk => (dispatch, getState) => {
  if (isOnline(getState()) && getState().menteeMentorReducer.connectionOfSocket)
    dispatch(connectionData(false));
};
export const checkData = mark("DOWNLOAD_ICON", "downloadIcon");
export const checkanimate = mark("ANIMATE", "animation");
export const routeNameOfScreens = mark("ROUTENAME", "screenName");

const kept = (name: keyof Marks) => (action: Marks) => ({ [name]: action[name] });

const menteeMentorReducer: Slice<Marks> = sliceReducer(
  {},
  {
    DATA: kept("chooseYourMentor"),
    MENTOR_DATA: kept("chooseAsMentor"),
    SOCKET_CONNECT: kept("connectionOfSocket"),
    DOWNLOAD_ICON: kept("downloadIcon"),
    ANIMATE: kept("animation"),
    ROUTENAME: kept("screenName"),
  },
);
export default menteeMentorReducer;
