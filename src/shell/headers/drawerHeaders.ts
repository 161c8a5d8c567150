import { Strings } from "../../core/texts";
import { back, bell, certificate, home, menu } from "./controls";
import { type Control, type Header, type HeaderParams, handler } from "./header";

export const navigationOptions = (title: string): Header => ({ title, left: [menu()] });
export const projectResourcesNavigationOptions = navigationOptions;

export const landingPageNavigationOptions = ({ count }: HeaderParams): Header => ({
  title: Strings.HEADER_TEXTS.LANDING_SCREEN,
  left: [menu()],
  right: [bell(count)],
});
export const dashboardNavigationOptions = landingPageNavigationOptions;

export const dashboardGoalsNavigationOptions = (params: HeaderParams): Header => ({
  ...landingPageNavigationOptions(params),
  left: [menu(), home()],
});

export const assignmentNavigationOptions = ({ handleFile, IconFlag }: HeaderParams): Header => ({
  title: Strings.DRAWER_HEADINGS.ASSIGNMENTS,
  left: [menu()],
  right: IconFlag
    ? [
        {
          label: Strings.APP_NOTICES.SPOKEN.UPLOAD_ASSIGNMENT,
          glyph: "plus-circle",
          size: 28,
          press: handler(handleFile),
        },
      ]
    : [],
});
/** For assignments opened on the stack: a back arrow in place of the menu button. */
export const assignmentsAbove = (params: HeaderParams): Header => ({
  ...assignmentNavigationOptions(params),
  left: [back()],
});

export const achievementNavigationOptions = ({ handleFile, IconFlag }: HeaderParams): Header => ({
  title: Strings.DRAWER_HEADINGS.MY_BADGES,
  left: [menu()],
  right: IconFlag ? [certificate(handleFile)] : [],
});

/** The check mark appears when the screen sets its handler. Its space is reserved, to avoid a layout shift. */
export const save = (handleSubmit: unknown): Control => {
  const press = handler(handleSubmit);
  const label = Strings.GENERIC_LANDING_PAGE.UPDATE_PROFILE_INFO;
  return press ? { label, glyph: "check", size: 25, press } : { label };
};

export const profileNavigationOptions = ({ handleSubmit, showModal }: HeaderParams): Header => ({
  title: Strings.HEADER_TEXTS.PROFILE_SCREEN,
  left: [menu()],
  right: [
    {
      label: Strings.APP_NOTICES.SPOKEN.PROFILE_PICTURE_INFO,
      glyph: "info-circle",
      size: 25,
      press: handler(showModal),
    },
    save(handleSubmit),
  ],
});

export const communitiesNavigationOptions = ({ addTopic, isAdmin, onTopic }: HeaderParams): Header => ({
  title: Strings.DRAWER_HEADINGS.COMMUNITIES,
  left: [menu()],
  right:
    isAdmin && onTopic
      ? [
          {
            label: Strings.APP_NOTICES.SPOKEN.ADD_TOPIC,
            glyph: "plus-circle",
            size: 25,
            press: handler(addTopic, "topics"),
          },
        ]
      : [],
});
