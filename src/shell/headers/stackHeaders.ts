import { Platform } from "react-native";
import Colors from "../../components/Colors";
import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { back, backTo } from "./controls";
import { save } from "./drawerHeaders";
import { type Header, type HeaderBuilder, type HeaderParams, handler, text } from "./header";

/** The default header on the stack: a title and a back arrow. */
export const standard = (title = ""): Header => ({ title, left: [back()] });
/** The same, with the title from the route parameters. */
export const titled: HeaderBuilder = ({ title }) => standard(text(title));

/** For screens with their own back handler. */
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

/** An empty bar, for pages with their own navigation. */
export const sliderNavigationOptions = (): Header => ({
  left: [],
  colour: Colors.LOGO,
  bar: Platform.OS === "ios" ? 90 : 40,
});

/** The same colour for the recap, with a back arrow to the previous page. */
export const recapNavigationOptions = ({ handleBackButtonNavigation }: HeaderParams): Header => ({
  left: handler(handleBackButtonNavigation) ? [backTo(handleBackButtonNavigation)] : [],
  colour: Colors.LOGO,
});

/** A black header for pictures and videos. */
export const imageShowOptions = (): Header => ({ ...standard(), colour: Colors.HEADER_COLOUR });
