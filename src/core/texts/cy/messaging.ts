/*
 * Supplies the Welsh wording for conversations: the message screen, the prompts that help a mentee
 * write a first message, notifications, and the introductions to private and group channels. It is
 * a constant table with no logic, so picking an entry, adding names or dates and joining fragments
 * is left to the caller. English is needed here only to describe the shape through typeof, and a
 * type-only import keeps the English strings from being loaded on behalf of this module. Borrowing
 * an English string as a value would need an ordinary import instead.
 */
import type { messaging as english } from "../en/messaging";
import type { Translation } from "../wording";

/**
 * Spaces at the edges of strings are part of the wording: WE_ARE_YOUR_SUPPORT_TEAM starts with one
 * so it can follow a greeting, and AT has one on both sides so it can sit between two values.
 * Fragments also carry grammar. PROGRAMME is "brosiect", the softened form of "prosiect" that
 * Welsh uses after "dy", so it fits behind YOU_HAVE_COMPLETED but not on its own as a heading.
 * YOUR and USER_ROLE_LINE are two ends of one sentence with the person's role between them.
 * START_MENTORING_JOURNEY_TITLE ends in "gyda" (with), so it is incomplete until a name follows.
 */
export const messaging: Translation<typeof english> = {
  MESSAGE_SCREEN: {
    CONGRATULATIONS: "Llongyfarchiadau!",
    YOU_HAVE_EARNED_NEW_BADGE: "Rwyt ti wedi ennill bathodyn newydd.",
    GOT_IT: "Iawn!",
    TAVORA_TEAM: "Tîm Tavora",
    HELLO: "Helo",
    WE_ARE_YOUR_SUPPORT_TEAM: " Ni yw dy Dîm Cymorth.",
    QUESTION_TEXT_LINE:
      "Os oes gen ti unrhyw gwestiynau am dy brofiad gyda Tavora, anfona neges aton ni yma.",
    MEET_YOUR_MENTOR: "Dod i adnabod dy fentor",
    VIEW_MENTOR_PROFILE: "Gweld Proffil y Mentor",
    REMEMBER_TO_BE_YOURSELF: "Cofia fod yn ti dy hun",
    THANKS_FOR_GETTING_IN_TOUCH: "Diolch am gysylltu.",
    YOUR_MESSAGE_IS_IMPORTANT:
      "Mae dy neges yn bwysig i ni - bydd aelod o'r Tîm Cymorth yn cysylltu'n ôl â ti o fewn dau ddiwrnod gwaith.",
    TAKE_PHOTO: "Tynnu Llun",
    CANCEL: "Canslo",
    PHOTO_LIBRARY: "Llyfrgell Lluniau",
    CHANNEL_NOT_FOUND: " Sori, heb ddod o hyd i'r sianel!",
    YOU_HAVE_BEEN_REMOVIED: " Rwyt ti wedi cael dy dynnu o'r sianel, cysyllta â dy gydlynydd.",
    CONTINUE: "Parhau",
    ARCHIVED_USER:
      "Rwyt ti wedi cael dy archifo o'r prosiect hwn felly dwyt ti ddim yn gallu anfon negeseuon yn y sianel hon mwyach, ond mae croeso i ti edrych yn ôl ar dy sgwrs flaenorol neu gysylltu â dy gydlynydd os oes gen ti unrhyw gwestiynau",
    YOUR: "Mae'r",
    USER_ROLE_LINE:
      "wedi cael ei archifo o'r prosiect hwn felly dwyt ti ddim yn gallu anfon negeseuon yn y sianel hon mwyach, ond mae croeso i ti edrych yn ôl ar dy sgwrs flaenorol.",
    MESSAGE: "Neges at",
    NEXT_BADGE: "Bathodyn nesaf:",
    LAST_ACTIVE: "ar-lein ddiwethaf:",
    MISSION_ACCOMPLISHED: "Cenhadaeth wedi'i Chyflawni!",
    CONGRATS: "Llongyfarchiadau",
    YOU_HAVE_COMPLETED: "rwyt ti wedi cwblhau dy",
    PROGRAMME: "brosiect",
    CERTIFICATE_TEXT: "Mae dy dystysgrif cymryd rhan nawr ar gael i'w llwytho i lawr.",
    DOWNLOAD_CERTIFICATE: " Llwytho'r Dystysgrif i Lawr",
    TODAY: "Heddiw",
    YESTERDAY: "Ddoe",
    REVIEW_IT_NOW: " Adolyga nawr.",
    GROUP_CHAT: "Sgwrs Grŵp",
    LINK_REMOVED_MESSAGE: "Dolen wedi'i thynnu o'r sianel",
    LINK_COPIED_MESSAGE: "Dolen wedi'i chopïo o'ch sianel",
    JOIN_CALL: "Ymuno â'r alwad",
    VIDEO_CALL: "Galwad fideo",
    MISSED_VIDEO_CALL: "Galwad fideo wedi'i cholli",
  },
  MENTOR_CHAT_BOT: {
    MESSAGE_PART: {
      MESSAGE1: "Croeso i dy daith fentora! Beth am ddechrau...",
      MESSAGE2: {
        LINE1: "Dyma ambell awgrym i dy helpu i ysgrifennu dy neges gyntaf",
        LINE2: "Cyflwyna dy hun yn gryno",
        LINE3: "Dweda beth sydd o ddiddordeb i ti",
        LINE4: "Defnyddia gwestiwn i dorri'r iâ e.e. beth fyddai dy bŵer arbennig di a pham?",
      },
    },
  },
  NOTIFICATION_SCREEN: {
    CONGRATULATION_TEXT: "Llongyfarchiadau, rwyt ti wedi ennill",
    REASON: "Rheswm:",
    MESSAGE: "Neges",
    PLEASE_CHECK_MESSAGING_CHANNEL: "Edrycha ar y sianel negeseuon i gael rhagor o fanylion",
    YOUR_MENTOR_PROFILE_HAS_BEEN_DECLINED: "Mae dy broffil mentor wedi cael ei wrthod",
    YOUR_PROFILE_PICTURE_HAS_NOT_BEEN_APPROVED:
      "Dydy dy lun proffil ddim wedi cael ei gymeradwyo, ceisia lwytho un newydd i fyny",
    YOUR_MESSAGE_DECLINED: "Mae dy neges wedi cael ei gwrthod",
    DELETION_TEXT: "Mae dy gais i ddileu dy gyfrif wedi cael ei wrthod",
    MESSAGE_REMINDER: "Nodyn Atgoffa am Neges",
    YOUR_MESSAGE_APPROVED: "Mae dy neges wedi cael ei chymeradwyo",
    AT: " am ",
  },
  START_MENTORING_JOURNEY_TITLE: "Dyma ddechrau dy brofiad mentora gyda",
  START_MENTORING_JOURNEY_MESSAGE: "Bydd y negeseuon sy'n cael eu hanfon yma yn breifat rhyngoch chi'ch dau",
  GROUP_CHANNEL_TITLE: "Sianel grŵp yw hon",
  GROUP_CHANNEL_MESSAGE: "Bydd pawb yn y grŵp yn gweld y negeseuon sy'n cael eu hanfon yma",
};
