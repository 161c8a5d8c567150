/*
 * Supplies the Welsh wording for the dashboards of mentees and mentors, the first steps after
 * joining and the project list. Whole groups without Welsh wording point to the English ones,
 * which is why the import is a value. MENTOR_DASHBOARD_SCREEN mixes both: it copies the English
 * group and then replaces DASHBOARD. The order matters there, since a spread placed last would put
 * the English word back.
 */
import { landing as english } from "../en/landing";
import type { Translation } from "../wording";

/**
 * DAY and DAYS are both "diwrnod", and WEEK and WEEKS both "wythnos", because Welsh keeps the
 * singular after a number; TWO_DAYS has the softened form that follows "dau". DAY_LETTERS and
 * DAY_NAMES each hold seven parts from Monday to Sunday, divided by spaces, as "Ll" is one letter
 * of two characters. Keep both in step. Names in braces must match the English ones to the letter,
 * {remainig} included: with 2 and 5 that text reads "2 o 5". Pieces such as " cam " carry the gaps
 * to their neighbours.
 */
export const landing: Translation<typeof english> = {
  DASHBOARD_SCREEN: {
    DASHBOARD_TITLE: "Fy nangosfwrdd",
    PERSONAL_GAOL: "Nod personol",
    MENTORING_AIMS: "Pynciau mentora",
    CHAT_WITH_MY_MENTOR: "Sgwrsio gyda fy mentor",
    CHAT_TO: "Anfon neges at ",
    CHECK_IN_TWICE_TITLE_ONE: "Cysyllta",
    CHECK_IN_TWICE_TITLE_TWO: " ddwywaith yr wythnos i gadw dy rediad",
    TWICE_A_WEEK_CHECK_IN_STREAK: " rhediad cysylltu ddwywaith yr wythnos",
    YOU_ARE_IN_WEEK_OF: "Rwyt ti yn wythnos {currentWeek} o {totalWeek}",
    THE_PROJECT_HAS_ENDED: "Mae'r prosiect wedi dod i ben",
    STEP: " cam ",
    STEPS: " o gamau ",
    TO_HELP_YOU_REACH_YOUR_GOAL: "i dy helpu i gyrraedd dy nod",
    TASK: " dasg ",
    TASKS: " o dasgau ",
    LEFT_TO_COMPLETE: "ar ôl i'w gwneud",
    GREATE_TO_SEE_YOU: "Braf dy weld di, {name}!",
    YOU_HAVE_CHECKED_IN_TWICE_THIS_WEEK_AND_EARNED_YOUR_WEEK_BADGE_KEEP_BEING_AWESOME:
      "Rwyt ti wedi cysylltu ddwywaith yr wythnos hon ac wedi ennill dy fathodyn wythnos {count}. Dalia ati, rwyt ti'n wych!",
    STEPS_REMAINING_OF_TOTAL_STEPS: "{remainig} o {totalSteps}",
    DAY: "diwrnod",
    DAYS: "diwrnod",
    WEEK: "wythnos",
    WEEKS: "wythnos",
    CURRENT_STREAK: "Rhediad presennol",
    RECORD_STREAK: "Rhediad gorau",
    PERSONAL_GOAL_TRACKER: "traciwr nodau personol",
    ONBOARDING_SCREEN: {
      WELL_DONE: "Da iawn {name}",
      FOR_SENDING_YOUR_FIRST_MESSAGE: " am anfon \ndy neges gyntaf!",
      NOW_ITS_OVER_TO_YOUR_MENTOR_TO_GET_BACK_TO_YOU: "Nawr, tro dy fentor \nyw hi i ymateb!",
      THIS_IS_THE_PERFECT_TIME_TO_CHECK_OUT_YOUR_DASHBOARD_AND_SEE_WHAT_YOUR:
        "Dyma'r amser perffaith i fwrw golwg \nar dy ddangosfwrdd a gweld \nbeth yw dy",
      NEXT_STEPS: " gamau nesaf ",
      NEXT_STEPS_HEADER: "Camau nesaf",
      ARE: "di...",
      CHECK_IN_TWICE_A_WEEK_TO: "Cysyllta ddwywaith yr wythnos i",
      KEEP_YOUR_STREAK: "\ngadw dy rediad.",
      UPDATE_YOUR_DASHBOARD_TO_TRACK_PROGRESS_TOWARDS_YOUR_GOAL:
        "Diweddara dy ddangosfwrdd i ddilyn \ndy gynnydd tuag at dy nod.",
      COLLECT_BADGES_ALONG_THE_WAY_AND_GAIN_A_CERTIFICATE_AT_THE_END_OF_THE_PROGRAMME:
        "Casgla fathodynnau ar hyd y daith \na chael tystysgrif ar ddiwedd \ny prosiect!",
      GO_TO_DASHBOARD: "Mynd i'r dangosfwrdd",
    },
    MENTOR_ONBOARDING: {
      NOW_SIT_BACK_AND_RELAX_WE_WILL_LET_YOU_KNOW_WHEN_YOU_HAVE_BEEN_MATCHED_TO_A_MENTEE:
        "Nawr, eistedda'n ôl ac ymlacia \nByddwn ni'n rhoi gwybod i ti \npan fyddi di wedi cael dy baru \nâ mentorai",
      ONCE_MATCHED_YOU_WILL_BE_ABLE_TO_ACCESS_YOUR_MENTEES_DASHBOARD_WHICH_CONTAINS_ALL_THE_INFORMATION_YOU_NEED_TO_SUPPORT_YOUR_MENTEE:
        "Ar ôl cael dy baru, byddi di'n \n gallu gweld dangosfwrdd \ndy fentorai, sy'n cynnwys \nyr holl wybodaeth sydd \nei hangen arnat ti i \ngefnogi dy fentorai",
      YOU_WILL_RECEIVE_NOTIFICATIONS_WHEN_YOUR_MENTEE_COMPLETES_A_TASK_OR_WHEN_THEY_MIGHT_NEED_YOUR_SUPPORT:
        "Byddi di'n cael \nhysbysiadau pan fydd dy \nfentorai yn cwblhau tasg \nneu pan fydd angen \ndy gefnogaeth",
      KEEP_THE_CONVERSATION_FLOWING_ENJOY_THE_JOURNEY_AND_REMEMBER_EVERY_MESSAGE_IS_A_STEP_FORWARD:
        "Cadwa'r sgwrs i lifo, mwynha'r daith, a chofia—mae pob neges yn gam ymlaen!",
    },
    MENTOR: english.DASHBOARD_SCREEN.MENTOR,
  },
  MENTOR_DASHBOARD_SCREEN: { ...english.MENTOR_DASHBOARD_SCREEN, DASHBOARD: "dangosfwrdd" },
  LANDING_PAGE: english.LANDING_PAGE,
  CONNECTION_FEED: english.CONNECTION_FEED,
  DASHBOARDS: {
    NOT_LOADED: "Doedd dim modd llwytho'r cynnydd.",
    PROFILE_NOT_LOADED: "Doedd dim modd llwytho dy broffil mentora.",
    MENTEES_NOT_LOADED: "Doedd dim modd llwytho dy fentoreion.",
    OWNER: "{name}:",
    TWO_DAYS: "ddiwrnod",
    IS_FEELING: "Mae {name} yn teimlo...",
    IN_WEEK_OF: "Mae {name} yn wythnos {week} o {total}",
    LATEST_MOOD: "Hwyliau diweddaraf",
    DOWNLOAD_CERTIFICATE: "Llwytho'r dystysgrif i lawr",
    CERTIFICATE: "Tystysgrif",
    DAY_LETTERS: "Ll M M I G S S",
    DAY_NAMES: "Llun Mawrth Mercher Iau Gwener Sadwrn Sul",
    CHECKED_IN_ON: "Wedi cysylltu yr wythnos hon: {days}",
    NOT_CHECKED_IN: "Heb gysylltu yr wythnos hon eto",
  },
  PROJECT_LIST_SCREEN: {
    NO_RECORDS_FOUND: "Heb ddod o hyd i gofnodion",
    TOAST_MESSAGE: "Rwyt ti all-lein",
  },
};
