/*
 * Provides the Welsh wording for the profile area: personal details, notification choices, the
 * profile picture, deleting the account, leaving a project and asking for another mentor. It is a
 * static table whose shape is tied to the English one, and callers read both by the same keys.
 * Most text is written out here, but two leave-request strings and the PROFILE_BUILDER_SLIDER
 * section are read from the English table while this module loads. The import therefore has to be
 * a real one, and removing any of those entries from English breaks this table as well.
 */
import { profile as english } from "../en/profile";
import type { Translation } from "../wording";

/**
 * Leaving a project and changing mentor each have their own title, prompt and reason label, even
 * where the Welsh is identical (both labels are "Rheswm"), so one can be reworded without touching
 * the other. In DEFAULT_AVATAR only {number} is replaced: avatar 2 reads "Afatar parod 2". Some
 * strings use the curly apostrophe and others the straight one, so a text search or an exact
 * comparison has to use the same character as the entry. The values taken from English follow any
 * change made there; to translate one, replace the reference with a Welsh string under the same
 * key.
 */
export const profile: Translation<typeof english> = {
  PROFILE_SCREEN: {
    LOSE_CHANGES: {
      TITLE: "Cael gwared ar dy newidiadau?",
      TEXT: "Rwyt ti wedi newid dy broffil, ond heb ei gadw eto.",
      BUTTON: "Cael gwared arnyn nhw",
    },
    FIRST_NAME: "Enw cyntaf",
    LAST_NAME: "Cyfenw",
    EMAIL: "Ebost",
    PHONE_NUMBER: "Rhif ffôn",
    POST_CODE: "Cod post cartref",
    GENDER: "Rhywedd",
    GENDER_DESCRIPTION:
      "Drwy gasglu data am rywedd, rydyn ni’n cael gwybodaeth am y gwahanol cyfleoedd cymdeithasol, addysgol a gyrfaol y gall defnyddwyr fod wedi’u profi oherwydd eu rhywedd.",
    PLEASE_SELECT: "Dewis",
    ETHINICITY: "Ethnigrwydd",
    ETHINICITY_DESCRIPTION:
      "Drwy gasglu data am ethnigrwydd, rydyn ni’n gallu nodi a mynd i’r afael ag unrhyw fylchau amrywiaeth yn ein sylfaen defnyddwyr.",
    INFORMATION: "Gwybodaeth",
    HEADER_TITLE: "Mae angen i ti ychwanegu llun proffil addas a fydd yn dy gynrychioli’n dda ar y wefan",
    APPROPRIATE_TEXT: "Enghreifftiau o luniau proffil addas:",
    TAG_LINE: "Llun yn cynnwys pen ac ysgwyddau",
    TICK_ICON_TEXT: "Llun o anifail anwes, tirlun o fyd natur",
    TICK_ICON_TEXT_2: "Llun sy’n dangos dy ddiddordeb",
    BOTTOM_LINE:
      "Efallai bydd gan rai prosiectau ofynion gwahanol ar gyfer lluniau proffil – cofia anfon neges drwy’r adnodd sgwrsio â’r Tîm Cymorth os oes gen ti unrhyw gwestiynau.",
    PROFILE_UPDATE_MESSAGE: "Wedi llwyddo i ddiweddaru'r proffil",
    NEW_MESSAGE_NOTIFICATION: "Hoffwn i gael hysbysiadau am negeseuon newydd",
    CONTACT_DETAILS: "Manylion cyswllt",
    NOTIFICATIONS: "HYSBYSIADAU",
    NOIFICATION_PREFERENCES: "Dewisiadau hysbysu",
    TOOL_TIP_TEXT:
      "Mae hysbysiadau'n cynnwys hysbysiadau am negeseuon newydd a nodiadau atgoffa am y gwasanaeth.",
    MENTOR_PROFILE_TEXT: "PROFFIL PARU",
    CANCEL: "Canslo",
    DELETIONMESSAGE:
      "Hoffwn i ddileu fy mhroffil yn barhaol o'r llwyfan mentora.  Rydw i'n deall bod hyn yn golygu na fydda i'n gallu gweld fy sgyrsiau mentora, fy nhystysgrifau na fy adnoddau ar ôl i'r proffil gael ei ddileu.",
    CONFIRM: "Cadarnhau",
    POP_UP_MESSAGE: "Wyt ti eisiau parhau?",
    DELETE_HEADER: "Dileu'r Cyfrif",
    DELETE_PROFILE: "DILEU'R PROFFIL",
    FURTHER_ACCOUNT_SETTINGS: "GOSODIADAU CYFRIF ERAILL",
    ACCOUNT_SETTINGS: "Gosodiadau cyfrif",
    MY_MENTORING_GOAL: "Fy nod mentora",
    BADGES: "Bathodynnau",
    SELF_ASSESSMENT_QUIZ_SUMMARY: "Crynodeb o'r cwis hunanasesu",
    SELF_ASSESSMENT_QUIZ_RESPONSES: "Ymatebion i'r cwis hunanasesu",
    LEAVE_PROGRAMME: "Gadael y Prosiect",
    CHANGE_MENTOR: "Newid Mentor",
    ADD_LEAVE_NOTE: "Rheswm",
    EARLY_EXIT_FROM_MENTORING_PROGRAMME: "Gadael y prosiect mentora yn gynnar",
    ONCE_YOU_EXIT_THE_PROJECT_YOU_WILL_NO_LONGER_HAVE_ACCESS_TO_YOUR_MENTOR:
      "Ar ôl i ti adael y prosiect, fyddi di ddim yn gallu cysylltu â dy fentor mwyach.",
    PLEASE_STATE_THE_REASON_FOR_EXITING_THE_PROJECT_EARLY_IN_THE_BOX_BELOW:
      "Rho'r rheswm dros adael y prosiect yn gynnar yn y blwch isod.",
    ARE_YOU_SURE_YOU_WANT_TO_CONTINUE: "Wyt ti'n siŵr dy fod eisiau parhau?",
    DO_YOU_WANT_TO_CHANGE_MENTOR: "Cais i newid mentor",
    PLEASE_LET_US_KNOW_WHY_YOU_ARE_REQUESTING_A_CHANGE_OF_MENTOR_IN_THE_BOX_BELOW:
      "Rho wybod i ni yn y blwch isod pam rwyt ti'n gofyn am newid mentor",
    CHANGE_MENTOR_REASON: "Rheswm",
    LEAVE_REQUEST_WAITS: english.PROFILE_SCREEN.LEAVE_REQUEST_WAITS,
    LEAVE_REQUEST_SENT: english.PROFILE_SCREEN.LEAVE_REQUEST_SENT,
  },
  PROFILE_PICTURE: {
    CHANGE: "Newid y llun proffil",
    UNDER_REVIEW: "Dan adolygiad",
    CAMERA: "Tynnu llun newydd",
    GALLERY: "Llwytho o'r oriel",
    SELECT_AVATAR: "Dewis dy afatar",
    DEFAULT_AVATAR: "Afatar parod {number}",
    CLEAR: "Cau golygydd y llun proffil",
  },
  PROFILE_BUILDER_SLIDER: english.PROFILE_BUILDER_SLIDER,
};
