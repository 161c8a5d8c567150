/*
 * Supplies the Welsh wording for moods, goal steps, notes, results and the end of a mentoring
 * project. The English group is imported as a value, not just as a type, because some entries
 * point to its texts. Those are read once, when this module loads, so a change to the English
 * wording shows in Welsh as well. To translate one, put a Welsh string in place of the reference.
 * Texts with names in braces are templates for formatString, and the tests require the same names
 * as in English.
 */
import { goals as english } from "../en/goals";
import type { Translation } from "../wording";

/**
 * RESULTS has a sentence for each mix of known values: with 40 and 65, GROWN reads "40 y cant ar y
 * dechrau, 65 y cant nawr", and the other three cover one value or none. CHART_OF_ONE exists
 * because a single mood has no range of dates to name. In OFF_BOARDING_SCREEN a phrase can run
 * across keys: PLEASE_COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR_FINAL ends in "yr wybodaeth"
 * and PROGRESS_UPDATE goes on with "ddiweddaraf", so translate them as one sentence and keep their
 * spaces and line breaks.
 */
export const goals: Translation<typeof english> = {
  MOODS: {
    NONE: "Dim hwyliau eto",
    CHART:
      "Graff o {count} cofnod hwyliau rhwng {first} a {last}. Dechreuodd ar {before} allan o 5 ac mae'n {value} allan o 5 nawr.",
    CHART_OF_ONE: "Graff gydag un cofnod hwyliau: {value} allan o 5 ar {last}.",
    CHOICE: "{value} allan o 5",
    NOT_SAVED_TITLE: "Doedd dim modd cofnodi dy hwyliau",
    NOT_SAVED: "Wyt ti am roi cynnig arall arni?",
  },
  GOAL_STEP: {
    NOTE_NOT_SAVED: "Doedd dim modd cadw dy nodyn. Mae'n dal yma, felly rho gynnig arall arni.",
    NOTE_NOT_DELETED: "Doedd dim modd dileu'r nodyn hwn. Rho gynnig arall arni.",
    OPEN: "Agor: {title}",
    COMPLETED: "Wedi'i gwblhau: {title}",
  },
  PREPARED_MESSAGE: {
    TO: "Neges at {name}",
    NOT_SENT: "Doedd dim modd anfon dy neges. Mae'n dal yma, felly rho gynnig arall arni.",
    NOBODY_THERE: "Does dim sgwrs i anfon hon ati eto. Cysyllta â'r Tîm Cymorth.",
    GO_ON: "Mynd ymlaen heb neges",
  },
  FAREWELL: {
    TO_DASHBOARD: english.FAREWELL.TO_DASHBOARD,
    NO_CERTIFICATE: "Dydy dy dystysgrif ddim yma eto.",
    NOT_SAVED_TITLE: "Un eiliad",
    NOT_SAVED:
      "Doedd dim modd nodi dy fod wedi bod yma, felly gall y dudalen hon ddod yn ôl. Wyt ti am roi cynnig arall arni?",
    LATER: "Mynd ymlaen",
  },
  RESULTS: {
    BEFORE: "Ar y dechrau",
    AFTER: "Nawr",
    GROWN: "{title}: {before} y cant ar y dechrau, {after} y cant nawr.",
    BEFORE_ONLY: "{title}: {before} y cant ar y dechrau. Mae'r ail ganlyniad eto i ddod.",
    AFTER_ONLY: "{title}: {after} y cant nawr.",
    NEITHER: "{title}: dim canlyniad eto.",
    NOT_LOADED: "Doedd dim modd llwytho'r canlyniadau.",
    TO_COME: "Mae dy ganlyniadau eto i ddod. Mae'n cymryd eiliad i'w cyfrifo.",
    PROJECT_END: "the end of the project",
  },
  GOALS_SCREEN: {
    MY: "Fy ",
    NAME_PROGRESS_SO_FAR: english.GOALS_SCREEN.NAME_PROGRESS_SO_FAR,
    PROGRESS_SO_FAR: english.GOALS_SCREEN.PROGRESS_SO_FAR,
    POP_UP: {
      THINK_ABOUT_WHAT_PROGRESS_MEANS_TO_YOU_PERSONALLY:
        "Meddylia beth mae cynnydd yn ei olygu i ti’n bersonol...",
      NOTES: "Nodiadau",
      ADD: "Ychwanegu",
      SEND: "ANFON",
      SHARE_WITH_MENTOR_SINGLE: "Rhannu â'r mentor",
      SHARE_WITH_MENTOR: "Rhannu â'r \nmentor",
      SHARE_WITH: english.GOALS_SCREEN.POP_UP.SHARE_WITH,
      CHAT_WITH: english.GOALS_SCREEN.POP_UP.CHAT_WITH,
      UPDATE_TRACKER_SINGLE: "Diweddaru'r traciwr",
      ADD_YOUR_NOTE_HERE: "Ychwanegu nodyn yma",
      MY_PERSONAL_GOAL_TRACKER: "Traciwr nodau personol",
      EVERY_STEP_IS_PROGRESS_KEEP_TALKING_TO_YOUR_MENTOR_AND_MAKE_EVEN_MORE_PROGRESS:
        "Mae pob cam yn gynnydd! Dalia ati i siarad â dy fentor a gwneud mwy o gynnydd.",
      HOW_ARE_YOU_FEELING_ABOUT_PERSONAL_GOAL_TODAY:
        english.GOALS_SCREEN.POP_UP.HOW_ARE_YOU_FEELING_ABOUT_PERSONAL_GOAL_TODAY,
      GO_TO_MESSAGE_CHANNEL: "Mynd i'r sianel negeseuon",
      PLEASE_FILL_THE_FIELD: "Mae angen llenwi'r maes",
      MESSAGE_SENT: "Wedi anfon neges",
      SHARE_NOTES_FOR_GOALS: english.GOALS_SCREEN.POP_UP.SHARE_NOTES_FOR_GOALS,
      SHARE_NOTES_FOR_OFFBOARDING: english.GOALS_SCREEN.POP_UP.SHARE_NOTES_FOR_OFFBOARDING,
    },
  },
  TAVORA_BUDDY: english.TAVORA_BUDDY,
  OFF_BOARDING_SCREEN: {
    HELLO: "Helo {name}",
    YOU_HAVE_ALMOST_ARRIVED_AT_THE_END_OF_YOUR_MENTORING_JOURNEY:
      english.OFF_BOARDING_SCREEN.YOU_HAVE_ALMOST_ARRIVED_AT_THE_END_OF_YOUR_MENTORING_JOURNEY,
    COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR:
      english.OFF_BOARDING_SCREEN.COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR,
    FINAL_PROGRESS: " yr wybodaeth ddiweddaraf am dy gynnydd",
    FINAL_PROGRESS_AND: english.OFF_BOARDING_SCREEN.FINAL_PROGRESS_AND,
    CERTIFICATE: english.OFF_BOARDING_SCREEN.CERTIFICATE,
    THINKING_OF_LEAVING: "Meddwl am adael?",
    REMEMBER_YOUR_MENTOR_IS_HERE_TO_HELP: "Cofia, mae dy fentor yma \ni dy helpu",
    YOU: " di.",
    ONCE_YOU_EXIT_THE_PROGRAMME_YOU_WILL_NO_LONGER_HAVE_ACCESS_TO_YOUR_MENTOR:
      "Ar ôl i ti adael y prosiect, fyddi di ddim yn gallu cysylltu â dy fentor mwyach.",
    ID_LIKE_TO_STAY: "Hoffwn i aros",
    CONFIRM_EXIT_AND_END_MENTORING_RELATIONSHIP: "Cadarnhau gadael a dod â'r berthynas fentora i ben",
    SORRY_TO_SEE_YOU_GO: "Trist dy weld di'n mynd",
    PLEASE_COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR_FINAL:
      "Llenwa dy holiadur \ngadael i gael yr wybodaeth \n",
    PROGRESS_UPDATE: "ddiweddaraf am dy gynnydd",
    AND: " a ",
    EXIT_QUESTIONNAIRE: "Holiadur gadael",
    THANK_YOU: "Diolch, {name}",
    YOU_HAVE_UNTIL_THIS_PROGRAMME_ENDS_ON_DATE_TO:
      "Mae gen ti tan ddiwedd y prosiect hwn ar {endDate} i anfon neges at dy fentor, i ddiolch ac i ffarwelio.",
    YOU_HAVE_UNTIL_THIS_PROGRAMME_ENDS_ON_DATE_TO_MENTOR:
      "Mae gen ti tan ddiwedd y prosiect hwn ar {endDate} ",
    TO_CONTINUE_MESSAGING_YOUR_MENTEE_AND_SAY_GOODBYE:
      "i barhau i anfon negeseuon at dy fentorai ac i ffarwelio.",
    YOUR: "Bydd dy ",
    WILL_BE_AVAILABLE_FROM_YOUR_DASHBOARD_WHEN_THE_PROGRAMME_ENDS:
      " ar gael ar dy ddangosfwrdd pan fydd y prosiect yn dod i ben.",
    WE_HOPE_YOU_HAVE_ENJOYED_YOUR_MENTORING_EXPERIENCE_WITH_US:
      "Gobeithio dy fod wedi mwynhau dy brofiad mentora gyda ni.",
    GOODBYE_MESSAGE_TO_MENTOR: "Neges ffarwelio i'r mentor",
    BACK_TO_DASHBOARD: "Yn ôl i'r dangosfwrdd",
    WE_APPRECIATE_YOU_BEING_PART_OF_THIS_MENTORING_PROGRAMME:
      "Rydyn ni'n gwerthfawrogi dy fod wedi bod yn rhan o'r prosiect mentora hwn - ",
    YOUR_IMPACT_LASTS_FAR_BEYOND_THE_MENTORING_JOURNEY:
      "mae dy ddylanwad yn parhau ymhell ar ôl y daith fentora!",
    YOUR_TIME_GUIDANCE_AND_SUPPORT_HAVE_HELPED_SHAPE_A_YOUNG_PERSONS_FUTURE:
      "Mae dy amser, dy arweiniad a dy gefnogaeth wedi helpu i lunio dyfodol person ifanc.",
  },
  RECAP_SCREEN: english.RECAP_SCREEN,
};
