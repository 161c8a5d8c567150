/*
 * Gives the Welsh text for app-wide notices: loading and failure messages, the outcome of opening
 * invitations and links, file handling, and short names for buttons, icons and pictures. The
 * entries are fixed strings, a few with a placeholder in braces, and the caller chooses the one
 * that matches what happened. English is imported as a type only, because this table borrows its
 * shape and none of its values. Failure messages mostly pair what went wrong with what the user
 * can do next, so the two halves should be changed together.
 */
import type { notices as english } from "../en/notices";
import type { Translation } from "../wording";

/**
 * The invitation messages differ in their advice as well as their cause: expired or declined sends
 * the user to the coordinator for a new invitation, while withdrawn or unusable only says to get
 * in touch. Names in braces are tokens, not words to translate. UNREAD with a count of 3 becomes
 * "3 heb eu darllen", and a renamed token would no longer match the value meant for it.
 * SAVED_TO_PHONE uses "chadw", which agrees with the feminine "ffeil" (file), so it can't be
 * reused unchanged for a masculine noun.
 */
export const notices: Translation<typeof english> = {
  APP_NOTICES: {
    LOADING: "Yn llwytho",
    NOTHING_HERE_YET: "Dim byd yma eto",
    SOMETHING_WENT_WRONG: "Aeth rhywbeth o'i le. Rho gynnig arall arni.",
    NO_REPLY: "Mae hyn yn cymryd gormod o amser. Gwiria dy gysylltiad a rho gynnig arall arni.",
    START_UP_FAILED:
      "Sori, doedd dim modd agor dy brosiect. Rho gynnig arall arni, neu allgofnoda a mewngofnoda eto.",
    NO_CONVERSATIONS:
      "Dydyn ni ddim wedi dod o hyd i unrhyw sgyrsiau i ti eto. Rho gynnig arall arni, neu cysyllta â dy gydlynydd.",
    STORAGE_FULL:
      "Mae dy ffôn yn brin o le, felly efallai na fydd negeseuon newydd yn cael eu cadw arno. Bydd angen i ti ryddhau rhywfaint o le.",
    ON_ITS_WAY: "Mae'r rhan hon o'r ap ar ei ffordd",
    ON_ITS_WAY_DETAIL: "Rydyn ni'n dal i weithio arni. Dere 'nôl yn fuan!",

    INVITATION_EXPIRED: "Mae'r gwahoddiad hwn wedi dod i ben. Gofynna i dy gydlynydd am un newydd.",
    INVITATION_DECLINED: "Mae'r gwahoddiad hwn wedi cael ei wrthod. Gofynna i dy gydlynydd am un newydd.",
    INVITATION_WITHDRAWN: "Mae'r gwahoddiad hwn wedi cael ei dynnu'n ôl. Cysyllta â dy gydlynydd.",
    INVITATION_NOT_USABLE: "Does dim modd defnyddio'r gwahoddiad hwn. Cysyllta â dy gydlynydd.",
    SIGN_IN_LINK_NOT_USABLE: "Does dim modd defnyddio'r ddolen fewngofnodi hon. Gofynna am un newydd.",
    EMAIL_VERIFIED: "E-bost wedi'i ddilysu",
    PHONE_VERIFIED: "Rhif ffôn wedi'i ddilysu",
    LINK_NOT_USABLE: "Does dim modd agor y ddolen hon yn yr ap.",
    PAGE_NOT_SHOWN: "Does dim modd dangos y dudalen hon yn yr ap.",

    SUPPORT_TEAM: "Tîm Cymorth",
    OLDER_MESSAGES_NOT_LOADED: "Doedd dim modd llwytho negeseuon hŷn.",
    REPORT_NOT_SENT:
      "Dydy dy adroddiad ddim wedi cael ei anfon eto. Gwiria dy gysylltiad a rho gynnig arall arni.",
    UPLOAD_FAILED: "Doedd dim modd llwytho'r ffeil i fyny. Rho gynnig arall arni.",
    BROWSE: "Pori",
    FILES: "Ffeiliau",
    SAVED_TO_PHONE: "Wedi'i chadw ar dy ffôn",
    FILE_NOT_SAVED: "Doedd dim modd cadw'r ffeil. Rho gynnig arall arni.",

    SPOKEN: {
      BACK: "Mynd yn ôl",
      MENU: "dewislen",
      HOME: "hafan",
      NOTIFICATIONS: "Hysbysiadau",
      NOTIFICATION_ICON: "eicon hysbysiadau",
      UNREAD: "{count} heb eu darllen",
      UPLOAD_ASSIGNMENT: "Llwytho Aseiniad i Fyny",
      DOWNLOAD_CERTIFICATE: "Llwytho'r Dystysgrif i Lawr",
      PROFILE_PICTURE_INFO: "Gwybodaeth am y llun proffil",
      UPDATE_PROFILE: "Diweddaru Gwybodaeth y Proffil",
      ADD_TOPIC: "Botwm ychwanegu pwnc",
      GROUP_INFORMATION: "Gwybodaeth am y grŵp",
      REPORT: "Eicon baner adrodd",
      NEW_TASK: "tasg newydd",
      PARTNER_LOGO: "Logo'r partner",
      CLOSE: "Cau",
      MORE_OPTIONS: "rhagor o opsiynau",
      SHOW_PASSWORD: "Dangos y cyfrinair",
      HIDE_PASSWORD: "Cuddio'r cyfrinair",
      CLEAR_SEARCH: "Clirio'r chwiliad",
      PROFILE_PICTURE_OF: "Llun proffil {name}",
      SEND_MESSAGE: "Anfon neges",
      ATTACH_FILE: "Atodi ffeil",
      REMOVE_ATTACHMENT: "tynnu'r atodiad",
      DOWNLOAD_FILE: "Llwytho'r Ffeil i Lawr",
      PICTURE: "Llun",
      OPEN_PICTURE: "Agor y llun",
      PLAY_VIDEO: "Chwarae'r fideo",
      LIKE: "Hoffi",
      UNLIKE: "Peidio â hoffi",
      MODERATED_MESSAGE: "Neges wedi'i chymedroli",
      OFFLINE_MESSAGE: "neges all-lein",
    },
  },
};
