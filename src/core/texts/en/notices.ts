/**
 * Holds the English wording of short notices under one key, with the names spoken by a screen
 * reader nested in their own group. `as const` keeps each wording as a literal type, which
 * `Placeholder` in `wording.ts` needs to find the names in braces; widened to `string`, a text
 * would seem to have none. `formatString` fills such a text at run time: "{count} unread" with a
 * count of 3 becomes "3 unread", and with null it becomes " unread". Renaming a placeholder
 * therefore affects the values passed for it and any translation typed with `Translation`, which
 * must contain the same names.
 */
export const notices = {
  APP_NOTICES: {
    LOADING: "Loading",
    NOTHING_HERE_YET: "Nothing here yet",
    SOMETHING_WENT_WRONG: "Something went wrong. Please try again.",
    NO_REPLY: "This is taking too long. Please check your connection and try again.",
    START_UP_FAILED: "Sorry, we couldn't open your project. Please try again, or sign out and log in again.",
    NO_CONVERSATIONS:
      "We couldn't find any conversations for you yet. Please try again, or contact your coordinator.",
    STORAGE_FULL:
      "Your phone is running out of space, so new messages may not be kept on it. Please free up some space.",
    ON_ITS_WAY: "This part of the app is on its way",
    ON_ITS_WAY_DETAIL: "We're still working on it. Please come back soon!",

    INVITATION_EXPIRED: "This invitation has expired. Please ask your coordinator for a new one.",
    INVITATION_DECLINED: "This invitation has been declined. Please ask your coordinator for a new one.",
    INVITATION_WITHDRAWN: "This invitation has been withdrawn. Please contact your coordinator.",
    INVITATION_NOT_USABLE: "This invitation can't be used. Please contact your coordinator.",
    SIGN_IN_LINK_NOT_USABLE: "This sign-in link can't be used. Please ask for a new one.",
    LINK_NOT_USABLE: "This link can't be opened in the app.",
    PAGE_NOT_SHOWN: "This page can't be shown in the app.",

    OLDER_MESSAGES_NOT_LOADED: "Older messages couldn't be loaded.",
    REPORT_NOT_SENT: "Your report hasn't been sent yet. Please check your connection and try again.",
    UPLOAD_FAILED: "The file couldn't be uploaded. Please try again.",
    SAVED_TO_PHONE: "Saved to your phone",
    FILE_NOT_SAVED: "The file couldn't be saved. Please try again.",

    /** Names that a screen reader speaks for controls without a visible text. */
    SPOKEN: {
      BACK: "Go Back",
      MENU: "menu",
      HOME: "home",
      NOTIFICATIONS: "Notifications",
      UNREAD: "{count} unread",
      CLOSE: "Close",
      MORE_OPTIONS: "more options",
      SHOW_PASSWORD: "Show password",
      HIDE_PASSWORD: "Hide password",
      CLEAR_SEARCH: "Clear search",
      PROFILE_PICTURE_OF: "Profile picture of {name}",
      SEND_MESSAGE: "Send message",
      ATTACH_FILE: "Attach file",
      REMOVE_ATTACHMENT: "remove attachment",
      DOWNLOAD_FILE: "Download File",
      OPEN_PICTURE: "Open picture",
      PLAY_VIDEO: "Play video",
      LIKE: "Like",
      UNLIKE: "Unlike",
      MODERATED_MESSAGE: "Moderated message",
    },
  },
} as const;
