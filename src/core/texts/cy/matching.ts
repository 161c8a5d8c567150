/*
 * Supplies the Welsh wording for bringing mentors and mentees together: the mentor's profile form,
 * the questionnaires at the start and end, the mentor cards and the search with its filters. The
 * English group is imported as a value because HI and MENTOR_TYPEFORM_INFO are taken from it and
 * so appear in English. The rest is written out here. Many screens build a sentence from several
 * keys, such as PART1 to PART5, so read a group as a whole before changing one of its texts.
 */
import { matching as english } from "../en/matching";
import type { Translation } from "../wording";

/**
 * The two long AUTO_ texts are templates with room for a title and an example, which are kept as
 * texts of their own. formatString doesn't search inserted values again, so braces inside an
 * example would be shown as they are. Square brackets, as in [dy enw], are plain text for the
 * mentor to replace. MATCH_FOUND and MATCHES_FOUND differ in grammar: "1 mentor addas", but "4 o
 * fentoriaid addas". QUESTION and SELECT_FOUR_TASKS both state the number four, one as a digit and
 * one as a word, so change them together.
 */
export const matching: Translation<typeof english> = {
  GENERIC_LANDING_PAGE: {
    HELLO: "Helo",
    TAKE_ME_TO_CONVERSATIONS: "Cer â fi i fy sgyrsiau!",
    TOP_TIP: "Awgrym Da:",
    WELCOME_TEXT: "Croeso i Tavora Connections",
    HI: english.GENERIC_LANDING_PAGE.HI,
    INTRO: "Rwyt ti ar fin dechrau ar dy daith fentora. Beth am weld beth sydd o dy flaen di?",
    CHANNEL_BUTTON_TEXT: "Iawn! Cer â fi i fy sianeli",
    POSTED: "Postiwyd",
    BY: "gan",
    NO_TRENDING_POST: "Dim Neges Boblogaidd ar Gael",
    TODAY: "heddiw",
    YESTERDAY: "ddoe",
    CANT_BE_BLANK: "mae angen llenwi hwn",
    SELECT_ONE_OPTION: "Dewis o leiaf un opsiwn",
    SHORT_BIO: " Ysgrifenna fywgraffiad byr amdanat ti dy hun",
    INTRO_MESSAGE_MENTOR: "Ysgrifenna neges i gyflwyno dy hun i dy fentorai",
    QUESTION: "Gyda pha bethau y gelli di helpu dy fentorai? Dewis 4 opsiwn.",
    SELECT_FOUR_TASKS: "Mae angen i ti ddewis pedair tasg",
    QUESTION_2: "Beth yw dy dri phrif sgìl?",
    TOP_SKILLS: "Prif Sgiliau",
    MAXIMUM_MACHES: "Nifer mwyaf o fentoreion",
    SELECT_MACHES: "Dewis nifer y mentoreion",
    SUBMIT_FOR_REVIEW: "Cyflwyno i'w Adolygu",
    UPDATE_PROFILE_INFO: "Diweddaru'r Proffil",
    CREATE_PROFILE_1: "Dy broffil",
    CREATE_PROFILE_2:
      "yw'r peth cyntaf y bydd mentoreion yn ei weld wrth ddewis eu mentor. Meddylia amdano fel ffenest siop: sut byddi di'n dangos yr hyn y gelli di ei gynnig iddyn nhw mewn ffordd glir a chyffrous?",
    BIOGRAPHY_INFO: "Clicia ar 'i' i gael rhagor o wybodaeth am beth i'w gynnwys yn dy fywgraffiad",
    BIOGRAPHY_TITLE_INFO: "Gwybodaeth am y Bywgraffiad",
    BIOGRAPHY_CONTENT_INFO: "Rydyn ni'n argymell cynnwys y canlynol yn dy fywgraffiad:",
    BIOGRAPHY_INFO_1: "Cyfarchiad byr a chynnes",
    BIOGRAPHY_INFO_2: "Brawddeg neu ddwy am dy sgiliau a dy brofiad",
    BIOGRAPHY_INFO_3: "Brawddeg neu ddwy am dy hobïau a dy ddiddordebau",
    BIOGRAPHY_INFO_4: "Sut gelli di helpu dy fentorai",
    AUTO_INCLUDE_A_WARM_GREETING_A_COUPLE_OF_SENTENCES_ON_YOUR_SKILLS_AND_EXPERIENCE_YOUR_HOBBIES_AND_INTERESTS_AND_HOW_YOU_CAN_HELP_YOUR_MENTEE:
      "Defnyddia arddull hamddenol a naturiol—bydd yn ddiffuant, yn gynnes ac yn galonogol. Does dim un “ffordd gywir” o ysgrifennu hwn—bydd yn ti dy hun.\n\n{exampleBioTitle}\n\n{mentorBioMessage}",
    MENTOR_BIO_MESSAGE_EXAMPLE_TITLE: "📌 Enghraifft:",
    MENTOR_BIO_MESSAGE_EXAMPLE:
      "Helo, Alex ydw i! Astudiais i fioleg yn y brifysgol ac rydw i nawr yn gweithio ym maes gwyddor chwaraeon. Pan nad ydw i yn y gwaith, rydw i wrth fy modd yn rhedeg neu'n rhoi cynnig ar rysáit newydd.\n\nGofynna i fi am ddewis pynciau, bywyd myfyriwr neu sut i beidio â chynhyrfu cyn arholiadau—rydw i wedi bod drwy'r cyfan hefyd!",
    AUTO_WELCOME_YOUR_NEW_MENTEE_WITH_A_FRIENDLY_MESSAGE_LET_THEM_KNOW_HOW_YOU_CAN_SUPPORT_THEM_AND_WHAT_THEY_CAN_EXPECT_NOW_THAT_YOU_HAVE_BEEN_MATCHED_YOU_SHOULD_END_BY_POSING_A_QUESTION_TO_PROMPT_A_REPLY:
      "Croesawa dy fentorai newydd gyda neges gyfeillgar!\n\n{exampleTitle}\n\n{mentorIntroMessage}",
    MENTOR_INTRODUCTION_MESSAGE_EXAMPLE_TITLE: "📝 Enghraifft o neges gyntaf:",
    MENTOR_INTRODUCTION_MESSAGE_EXAMPLE:
      "\"Helo! [dy enw] ydw i ac rydw i'n gweithio fel [teitl dy swydd] yn [cwmni]. Y tu allan i'r gwaith, rydw i'n mwynhau [dy ddiddordebau].\n\nRydw i'n edrych ymlaen yn fawr at fod yn fentor i ti! Fel arfer, bydda i'n edrych ar fy negeseuon ar [dyddiau ac amseroedd], felly dyna pryd y cei di ateb. Beth hoffet ti ei gael o'r mentora yn fwy na dim?\"",
    MENTOR_DETAILS: {
      TOP_LINE: "Efallai nad oes gan y mentoriaid bopeth rwyt ti'n chwilio amdano, ond mae ganddyn nhw",
      SKILLS_AND_EXP: " sgiliau a phrofiad ",
      LAST_LINE: "a fydd yn ddefnyddiol i ti!",
      THEY_ARE: "Maen nhw'n",
      FREINEDLY_HELPFUL: " gyfeillgar, yn barod eu cymwynas ac wedi'u hyfforddi'n dda ",
      TO_SUPPORT: "i dy gefnogi di.",
      SPEAKING_TO_PEOPLE:
        "Mae siarad â phobl sydd â diddordebau a phrofiadau gwahanol hefyd yn ffordd wych o",
      DEVELOP_YOURSELF: " ddatblygu dy hun ",
      AND_HELP: "ac o dy helpu i",
      DECISSION_MAKING: " wneud penderfyniadau. ",
    },
  },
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
      PART4: "Paratoa ar gyfer mentora",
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
  MENTEE_TYPEFORM: {
    FOOTER: "Gall mentora dy helpu i agor drysau nad oeddet ti'n gwybod eu bod yno!",
    FIND_MENTOR: "Dod o hyd i fentor nawr!",
    WELCOME: "Croeso",
    INFO_TEXT:
      "Rydyn ni wrth ein bodd dy fod wedi ymuno â ni,\nyn barod i wneud gwahaniaeth cadarnhaol\ni fywydau pobl ifanc",
    TELL_MENTEES: "Crea dy broffil a bydd yn barod i gael dy baru!",
    LETS_GET_STARTED: "Dechrau arni!",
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
    BACK: "Yn ôl at y mentoriaid",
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
  MATCHING_NOTICES: {
    CHOOSE_MY_MENTOR: "Dewis fy mentor",
    SEARCH_KEY_WORDS: "Chwilio am eiriau allweddol",
    FILTERS: "Hidlyddion",
    CLEAR: "clirio",
    SHOW_RESULTS: "Dangos y canlyniadau",
    VIEW_PROFILE: "Gweld y proffil",
    BEST_MATCH: "Y Gorau i Ti",
    MATCH_FOUND: "{count} mentor addas",
    MATCHES_FOUND: "{count} o fentoriaid addas",
    TOPICS: {
      POSITION: "Cefndir",
      SUBJECTS: "Pynciau a astudiwyd",
      SECTOR: "Maes gyrfa",
      INTERESTS: "Hobïau a diddordebau",
    },
    NO_FORM: "Does dim modd dangos y cwestiynau ar hyn o bryd. Rho gynnig arall arni'n nes ymlaen.",
    SKILL: "Sgìl {number}",
    TYPE_YOUR_ANSWER: "Teipia dy ateb yma...",
    SPOKEN: {
      PREVIOUS: "Yn ôl",
      PROGRESS: "Cynnydd hyd yma",
      BIOGRAPHY_INFO: "Gwybodaeth am y bywgraffiad",
      MENTOR_LANDING_PAGE: "tudalen gartref mentor",
      MENTEE_LANDING_PAGE: "tudalen gartref mentorai",
      OUR_PREVIOUS_MENTEES: "ein mentoreion blaenorol",
      MENTEE: "mentorai {number}",
    },
  },
};
