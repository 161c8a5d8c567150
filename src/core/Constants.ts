import { Config } from "./Config";
import { en } from "./texts/en";

const { VALIDATION_MESSAGES, PLACEHOLDERS } = en;

/** Fixed values shared by several features. Texts in here are shown in English in Welsh mode too. */
export const Constants = {
  HTTP_ERROR_CODE: 502,
  SERVER_NOT_FOUND: 500,
  UNAUTHORIZED_ACCESS_CODE: 401,
  NO_CONTENT_FOUND: 204,

  /** Screens from which the knowledge screens can be opened. */
  MESSAGING_SCREEN: "MessageScreen",
  LANDING_SCREEN: "LandingScreen",

  /** Storage keys, for `deviceStorage`. */
  ASYNC_KEYS: {
    USER_DATA: "USER_DATA",
    LOGGED_IN: "LOGGED_IN",
    PROJECT_SWITCHER_DATA: "PROJECT_SWITCHER_DATA",
    USER_DETAILS: "USER_DETAILS",
    PROJECT_ID: "PROJECT_ID",
    LAST_ACCESSED_PROJECT_ID: "LAST_ACCESSED_PROJECT_ID",
  },

  REQ_FAILED: "Sorry, we couldn't complete your request. Please try again in a moment",
  CAMERA_PERMISSION: VALIDATION_MESSAGES.CAMERA_PERMISSION,
  GALLERY_PERMISSION: VALIDATION_MESSAGES.GALLERY_PERMISSION,
  EXTERNAL_STORAGE_PERMISSION: VALIDATION_MESSAGES.EXTERNAL_STORAGE_PERMISSION,
  CAMERA_PERMISSION_TITLE: VALIDATION_MESSAGES.CAMERA_PERMISSION_TITLE,
  PHOTO_PERMISSION_TITLE: VALIDATION_MESSAGES.PHOTO_PERMISSION_TITLE,
  SESSION_OUT_MESSAGE:
    "Sorry, you are not authorised to access this project. Please contact your coordinator",
  SIGN_IN_SESSION_OUT_MESSAGE: "You have been logged out. Logging in with sign-in link, please wait...",
  USER_NOT_PASSWORD: "User not found",
  PHONE_NUMBER_USED: "Phone number has already been taken",
  OPEN_SURVEY_INCOMPLETE: en.OPEN_SURVEY_INCOMPLETE,
  INVALID_GENDER: VALIDATION_MESSAGES.INVALID_GENDER,
  FlAGGED_MODERATION_THREAD_MESSAGE: VALIDATION_MESSAGES.FlAGGED_MODERATION_THREAD_MESSAGE,
  /** Start of the post that the app writes automatically when an activity is completed. */
  I_HAVE_COMPLETED: "I've just completed the",

  PLACEHOLDER: {
    FIRST_NAME: PLACEHOLDERS.FIRST_NAME,
    LAST_NAME: PLACEHOLDERS.LAST_NAME,
    POST_CODE: PLACEHOLDERS.POST_CODE,
    GENDER_DESCRIPTION: PLACEHOLDERS.GENDER_DESCRIPTION,
    VALIDATION_CODE: PLACEHOLDERS.VALIDATION_CODE,
  },

  FONTS: {
    regular: { fontWeight: "400", fontFamily: "OpenSans-Regular", fontStyle: "normal" },
    bold: { fontWeight: "700", fontFamily: "OpenSans-Bold", fontStyle: "normal" },
    semiBold: { fontWeight: "600", fontFamily: "OpenSans-SemiBold", fontStyle: "normal" },
    // iOS looks up the italic face by font style within the whole family.
    italic: { fontWeight: "400", fontFamily: "OpenSans-Italic", fontStyle: "italic" },
  },

  /** Paths on the public web site. */
  PRIVACY_POLICY_LINK: "app-privacy",
  TERMS_AND_CONDITION_LINK: "app-terms",

  /** Markup characters for bold, italic and links. */
  STAR: "*",
  UNDERSCORE: "_",
  OPENING_ANGULAR: "<",
  OPENING_BRACKET: "(",
  HTTPS: "https://",
  HTTP: "http://",
  TEXT: "text",
  LINK: "link",

  get TAVORA_ASSETS_URL() {
    return Config.S3_BUCKET_ORIGIN_URL;
  },
  YOUTUBE_COM: "youtube.com",
  YOUTUBE_BE: "youtu.be",

  STATUS_BAR_COLOR: { LIGHT_CONTENT: "light-content" },
  /** Accessibility props shared by many screens. */
  ACCESSIBILITY: {
    TAVORA_LOGO: { accessibilityLabel: "Tavora Online Mentoring Logo", accessibilityRole: "image" },
    HAMBURGER_MENU: { accessibilityLabel: "menu", accessibilityRole: "button" },
  },
  LANDING_PAGE_DEFAULT: { TITLE: "Welcome to mentoring with Tavora" },
} as const;
