import { Platform } from "react-native";
import Colors from "../../components/Colors";
import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { back, backTo } from "./controls";
import { save } from "./drawerHeaders";
import { type Header, type HeaderBuilder, type HeaderParams, handler, text } from "./header";

/** The header of most screens above the drawer. */
export const standard = (title = ""): Header => ({ title, left: [back()] });
/** The same, titled by the screen or by whoever opened it. */
export const titled: HeaderBuilder = ({ title }) => standard(text(title));

/** For screens that decide themselves what their back arrow does. */
const leaving = (title: string, handle: unknown): Header => ({ title, left: [backTo(handle)] });

export const expertNavigationOptions = ({ title, updateLandingPage }: HeaderParams) =>
  leaving(text(title), updateLandingPage);
export const notificationNavigationOptions = ({ handleBackButtonNavigation }: HeaderParams): Header => ({
  ...leaving(Strings.HEADER_TEXTS.NOTIFICATION_SCREEN, handleBackButtonNavigation),
  colourless: "black",
});
export const chooseAsMentorOptions = ({ handleBackButtonNavigation }: HeaderParams) =>
  leaving(Strings.MENTOR_CARD.CHOOSE_AS_MENTOR, handleBackButtonNavigation);
export const chooseUrMentorOptions = chooseAsMentorOptions;
export const surveyTypeformNavigation = ({ surveyTitle, handleBackButtonNavigation }: HeaderParams) =>
  leaving(text(surveyTitle) || Strings.HEADER_TEXTS.SURVEY_TYPEFORM, handleBackButtonNavigation);
export const zoomTestNavigation = ({ handleBackButtonNavigation }: HeaderParams) =>
  leaving("Zoom Test", handleBackButtonNavigation);
export const accountDeletionNavigationOptions = (params: HeaderParams): Header => ({
  ...leaving(Strings.PROFILE_SCREEN.ACCOUNT_SETTINGS, params.handleBackButtonNavigation),
  right: [save(params.handleSubmit)],
});

export const quickPostNavigationOptions = () => standard(Strings.HEADER_TEXTS.QUICK_POST);

export const reportNavigationOptions = ({ handleSubmit }: HeaderParams): Header => ({
  ...standard(Strings.HEADER_TEXTS.REPORT_MESSAGE),
  right: [
    { label: Strings.HEADER_TEXTS.REPORT_MESSAGE, glyph: "check", size: 25, press: handler(handleSubmit) },
  ],
});

export const articleNavigationOptions = (): Header => ({
  ...standard(Strings.HEADER_TEXTS.SUBMIT_ARTICLE),
  right: [
    {
      label: Strings.HEADER_TEXTS.MY_ARTICLES,
      glyph: "eye",
      glyphBeside: "check",
      size: 25,
      press: () => navigationRef.navigate("ViewMyArticle"),
    },
  ],
});

export function addTopicNavigationOptions({ route, canUpdate }: HeaderParams) {
  const { EDIT_TOPIC, EDIT_THREAD, ADD_TOPIC, ADD_THREAD } = Strings.COMMUNITIES_SCREEN;
  if (route === "topics") return standard(canUpdate ? EDIT_TOPIC : ADD_TOPIC);
  return standard(canUpdate && route === "threads" ? EDIT_THREAD : ADD_THREAD);
}

/** A plain bar over pages that lead on by themselves. */
export const sliderNavigationOptions = (): Header => ({
  left: [],
  colour: Colors.LOGO,
  bar: Platform.OS === "ios" ? 90 : 40,
});

/** The same colour over the wrap-up, whose pages follow each other: the arrow leads to the one before. */
export const recapNavigationOptions = ({ handleBackButtonNavigation }: HeaderParams): Header => ({
  left: handler(handleBackButtonNavigation) ? [backTo(handleBackButtonNavigation)] : [],
  colour: Colors.LOGO,
});

/** Pictures and videos stand on black. */
export const imageShowOptions = (): Header => ({ ...standard(), colour: Colors.HEADER_COLOUR });
