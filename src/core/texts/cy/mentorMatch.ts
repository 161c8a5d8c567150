/*
 * Holds the Welsh wording for finding, choosing and confirming a mentor, and for the
 * questionnaires at the start and end of a project. The table is plain data built once when the
 * module loads; callers read a string by its nested key, and nothing here joins or formats the
 * pieces. The annotation ties its shape to the English table, so both languages can be read
 * through the same keys. One section, MENTOR_TYPEFORM_INFO, is taken from the English object at
 * load time. That needs English as a runtime value, so a type-only import, which is erased, would
 * not do.
 */
import { mentorMatch as english } from "../en/mentorMatch";
import type { Translation } from "../wording";

/**
 * Several entries are fragments of one sentence, so their wording and order depend on each other.
 * With a count of 3, MENTOR_COUNT reads "Mae gen ti 3 o fentoriaid addas!"; the plural piece
 * carries its own "o", which Welsh needs between a number and a plural noun, while the singular
 * piece has none. READ_MORE ends in a space so that more text can follow directly; trimming it
 * would run the words together. The \n in INFO_TEXT are real line breaks. MENTOR_TYPEFORM_INFO is
 * the same object as in English, not a copy, so edits made there show in Welsh too.
 */
export const mentorMatch: Translation<typeof english> = {
  MENTEE_TYPEFORM: {
    FOOTER: "Gall mentora dy helpu i agor drysau nad oeddet ti'n gwybod eu bod yno!",
    FIND_MENTOR: "Dod o hyd i fentor nawr!",
    WELCOME: "Croeso",
    INFO_TEXT:
      "Rydyn ni wrth ein bodd dy fod wedi ymuno â ni,\nyn barod i wneud gwahaniaeth cadarnhaol\ni fywydau pobl ifanc",
    TELL_MENTEES: "Crea dy broffil a bydda'n barod i gael dy baru!",
    LETS_GET_STARTED: "Beth am ddechrau!",
    FIND_MY_MENTOR_NOW: "Dod o hyd i fy mentor nawr!",
    RE_SUBMIT_FORM: "Ailgyflwyno'r ffurflen!",
    Mentee_Response_Not_Found: "Rydyn ni'n dal i brosesu dy gais. Rho gynnig arall arni cyn bo hir.",
    YOU_HAVE_COMPLETED_YOUR_PROFILE_AND_SET_SET_YOUR_PERSONAL_GOAL:
      "rwyt ti wedi cwblhau dy broffil ac wedi gosod dy nod personol",
    YOURE_ONE_STEP_CLOSER_TO_STARTING_YOUR_MENTORSHIP_JOURNEY:
      "Rwyt ti un cam yn nes at ddechrau ar dy daith fentora!",
    OUR_TEAM_IS_CURRENTLY_REVIEWING_YOUR_INFORMATION_A_MENTOR_WILL_BE_ASSIGNED_TO_YOU_SHORTLY_AND_YOULL_RECEIVE_AN_UPDATE_ONCE_THE_MATCH_IS_CONFIRMED:
      "Mae ein tîm yn adolygu dy wybodaeth ar hyn o bryd. Bydd mentor yn cael ei neilltuo i ti cyn bo hir, a byddi di'n cael gwybod pan fydd y paru wedi'i gadarnhau",
    IF_YOU_HAVE_ANY_DOUBTS_PLEASE_REACH_OUT_TO_US_USING_THE_SUPPORT_TEAM_CHAT_OR_CONTACT_US_AT:
      "Os oes gen ti unrhyw gwestiynau, cysyllta â ni drwy'r sgwrs â'r Tîm Cymorth neu yn",
    FOR_SUPPORT_FINDING_YOUR_MENTOR: "i gael help i ddod o hyd i dy fentor!",
    Header: {
      HELLO: "Helo",
      WELCOME: "Croeso i",
    },
  },
  MENTOR_CARD: {
    CHOOSE_AS_MENTOR: "Dewis fel mentor",
    ABOUT_ME: "AMDANA I",
    QUALIFICATIONS: "CYMWYSTERAU",
    I_CAN_HELP: "GALLA I DY HELPU GYDA",
    READ_MORE: "Darllen mwy am ",
    MENTOR_COUNT: {
      YOU_HAVE: "Mae gen ti",
      MATCHED_MENTORS: "o fentoriaid addas!",
      MATCHED_MENTOR: "mentor addas!",
    },
  },
  MENTOR_DETAIL: {
    SKILLS: "TRI PHRIF SGÌL",
    COMPATIBILITY: "CYDNAWSEDD",
    BACK: "Yn ôl i'r rhestr mentoriaid",
    READY_TO_MATCHED: "Barod i gael dy baru?",
    CANCEL: "Canslo",
    CONFIRM: "Cadarnhau",
    CONFIRM_CHOICES1: "Cadarnha dy ddewis nawr",
    CONFIRM_CHOICES2: "neu clicia canslo i ddewis eto.",
    MESSAGE:
      "Ar ôl i ti gadarnhau, byddi di'n cael dy baru ar unwaith a bydd dy fentor newydd yn cael gwybod.",
  },
  MENTOR_PROFILE_SCREEN: {
    PROFILE_PICTURE: "Llun Proffil",
    BIOGRAPHY: "Bywgraffiad",
  },
  MENTOR_TYPEFORM_INFO: english.MENTOR_TYPEFORM_INFO,
  SURVEY_LANDING_PAGE: {
    START: "Dechrau",
    TAKES_5_MIN: "Mae'n cymryd 5 munud",
    FOOTER1: "Bydd hyn yn dy helpu i feddwl am bethau y gallet ti sgwrsio â dy fentor amdanyn nhw",
    FOOTER2: "Pam rydyn ni'n casglu'r wybodaeth hon a sut rydyn ni'n ei defnyddio",
    EXIT_FOOTER2: "Pam rydyn ni'n casglu'r wybodaeth hon a sut rydyn ni'n ei defnyddio",
    HEADER: {
      PART1: "Gall mentora dy helpu",
      PART2: "di",
      PART3: "i gyflawni dy nodau",
      PART4: "Bydda'n barod ar gyfer mentora",
      PART5: "drwy ateb ambell gwestiwn",
    },
    POP_UP: {
      PART1:
        "I wneud yn siŵr bod ein gweithgareddau'n werthfawr i'r bobl sy'n defnyddio ein gwasanaethau, rydyn ni'n gofyn i fentoriaid a mentoreion lenwi holiadur ar ddechrau ac ar ddiwedd prosiect. Dylai gymryd tua 5 munud i lenwi'r ffurflen hon.",
      PART2: "Does dim atebion cywir nac anghywir - dweda beth rwyt ti'n ei feddwl.",
      PART3:
        "Ateba mor onest a chywir â phosib. Bydd dy ymatebion yn ein helpu i ddeall sut i wella ein rhaglenni mentora.",
      PART4:
        "Byddwn ni'n gwneud dy ymateb yn gwbl ddienw, felly fydd dim gwybodaeth a allai ddatgelu pwy wyt ti (e.e. dyddiad geni neu god post) byth yn ymddangos yn gyhoeddus, nac mewn unrhyw adroddiadau sy'n deillio o'r adborth rwyt ti'n ei roi.",
      THANKYOU: "Diolch!",
    },
    EXIT_HEADER: {
      PART1: "Wnaeth mentora weithio i",
      PART2: "ti",
    },
    EXIT_FOOTER1: {
      PART1: "Mae dy brosiect mentora yn dod i ben",
      PART2: "Ateba'r cwestiynau hyn i feddwl am yr hyn y gelli",
      PART3: "di",
      PART4: "ei ddysgu o'r mentora",
      PART5: "a helpa i lunio rhaglenni Tavora yn y dyfodol ar gyfer mentoreion fel ti!",
    },
  },
};
