import { isOnline } from "./connectivity";
import { type Slice, sliceReducer } from "./remote";
import type { Thunk } from "./state";

/** Loose marks that screens leave for one another; unset until then. Readers of a request take it back first. */
interface Marks {
  /** The mentee has come to the choice of a mentor. */
  chooseYourMentor?: boolean;
  /** The mentee looks at one proposed mentor. */
  chooseAsMentor?: boolean;
  /** Home asks the menu for live counts. */
  connectionOfSocket?: boolean;
  /** The screen of badges is asked whether there is a certificate now. */
  downloadIcon?: boolean;
  /** A badge has been looked at. */
  animation?: boolean;
  /** The route that the menu has led to last. */
  screenName?: string;
}

const mark =
  <Name extends keyof Marks>(type: string, name: Name) =>
  (value: NonNullable<Marks[Name]>) => ({ type, [name]: value });

export const mentorData = mark("DATA", "chooseYourMentor");
export const chosseYourMentorData = mark("MENTOR_DATA", "chooseAsMentor");
export const connectionData = mark("SOCKET_CONNECT", "connectionOfSocket");
/** For the menu, which finds the connection standing. */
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
