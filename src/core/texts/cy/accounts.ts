/*
 * Supplies the Welsh wording for getting into an account: welcome, login, the emailed login link,
 * password reset, sign-up and the warnings before a session ends. Every text is written out here,
 * so the English group is imported as a type alone and adds nothing at run time. That type ties
 * the keys to the English ones, and screens read the texts by group and key, as in
 * Strings.LOGIN_SCREEN.GET_MAGIC_LINK.
 */
import type { accounts as english } from "../en/accounts";
import type { Translation } from "../wording";

/**
 * Some texts are pieces of one sentence. ENTRY_TEXT, SECOND_TEXT and THIRD_TEXT read on as
 * "Cysyllta â mentor ysbrydoledig i edrych ar dy gamau nesaf...", and the spaces at the ends of
 * the first two keep the words apart. Change such pieces together. Keys such as ETHINICITY are
 * spelled as in the English group, so a new spelling has to be made in both. The lengths of the
 * codes are plain wording, six letters for the access code and 5 digits for the one sent to a
 * phone, and nothing fills them in.
 */
export const accounts: Translation<typeof english> = {
  WELCOME_SCREEN: {
    ENTRY_TEXT: "Cysyllta â ",
    SECOND_TEXT: "mentor ysbrydoledig ",
    THIRD_TEXT: "i edrych ar dy gamau nesaf a darganfod cyfleoedd newydd",
    SIGN_UP: "Cofrestru",
    SIGN_IN: "Mewngofnodi",
    SWITCH_PROFILE: "Newid proffil",
    LOGIN_WITH: "Mewngofnodi fel",
  },
  LOGIN_SCREEN: {
    REMEMBER_ME: "Cofio fi?",
    FORGOT_LOGIN_DETAILS: "Wedi anghofio dy fanylion mewngofnodi?",
    GET_HELP_TEXT: "Cael help i fewngofnodi.",
    GET_MAGIC_LINK: "Anfon dolen fewngofnodi ata i",
    PLACEHOLDERS: {
      EMAIL: "Ebost neu Rif Ffôn",
      PASSWORD: "Cyfrinair",
    },
  },
  MAGIC_LINK_SCREEN: {
    MAGIC_LINK_LINE:
      "Wedi anghofio dy gyfrinair? Rho'r cyfeiriad ebost neu'r rhif ffôn rwyt ti'n ei ddefnyddio i fewngofnodi i dy gyfrif a byddwn ni'n anfon dolen fewngofnodi.",
    SEND: "Anfon",
  },
  FORGOT_PASSWORD_SCREEN: {
    FORGOT_PASSWORD_LINE:
      "Wedi anghofio dy gyfrinair? Rho'r cyfeiriad ebost neu'r rhif ffôn symudol a ddefnyddiaist ti i gofrestru dy broffil a byddwn ni'n anfon dolen i ailosod dy gyfrinair.",
    SEND: "Anfon",
    LINK_TEXT: "Rydyn ni wedi anfon dolen mewn ebost neu god 5 digid i dy ffôn symudol. Heb gael dim byd?",
    RESEND_CODE: "Ailanfon y Cod",
    RESET_YOUR_PASSWORD: "Ailosod dy gyfrinair",
    RESET_PASSWORD: "Cyfrinair newydd",
  },
  SIGN_UP_SCREEN: {
    ENTER_PROJECT_CODE: "Rho dy god mynediad",
    PROJECT_CODE: "Cod mynediad",
    JOIN_PROJECT: "Ymuno â'r prosiect",
    ETHINICITY: "Ethnigrwydd",
    ETHINICITY_DESCRIPTION:
      "Drwy gasglu data am ethnigrwydd, rydyn ni’n gallu nodi a mynd i’r afael ag unrhyw fylchau amrywiaeth yn ein sylfaen defnyddwyr.",
    CREATE_PROFILE: "Creu proffil",
    ALREADY_HAVE_A_PROFILE: "Oes gen ti broffil yn barod?",
    GENDER: "Rhywedd",
    GENDER_DESCRIPTION:
      "Drwy gasglu data am rywedd, rydyn ni’n cael gwybodaeth am y gwahanol gyfleoedd cymdeithasol, addysgol a gyrfaol y gall defnyddwyr fod wedi’u profi oherwydd eu rhywedd.",
    ACCESS_CODE_DESCRIPTION:
      "Dylet ti fod wedi cael y cod chwe llythyren hwn drwy ebost neu yn ystod dy sesiwn groeso",
    PRIVACY_NOTICE: "Hysbysiad Preifatrwydd",
    TERMS_AND_CONDITION: "Telerau ac Amodau",
    BY_CLICKING: "Drwy glicio",
    CREATE_PROFILE1: "Creu proffil",
    BY_CONTINUING: "Drwy barhau",
    YOU_ACCEPT: "rwyt ti'n derbyn ein ",
    TERMS_AND_CONDITIONS: "Telerau ac Amodau",
    TEXT_LINE: "ac yn cytuno y cawn ni gasglu a phrosesu dy wybodaeth bersonol fel y disgrifir yn ein ",
    TO_CONFIRM_YOUR_EMAIL_ADDRESS_TAP_THE_LINK_WE_SENT_TO_YOU:
      "I gadarnhau dy gyfeiriad ebost, tapia'r ddolen rydyn ni wedi'i hanfon atat ti.",
    BACK_TO_WELCOME_SCREEN: "Yn ôl i'r sgrin groeso",
    CHECK_YOUR_EMAIL: "Edrycha ar dy ebost",
    GENDER_DROPDOWNS: {
      MALE: "Gwryw",
      FEMALE: "Benyw",
      NON_BINARY: "Anneuaidd",
      I_PREFER: "Mae’n well gen i ddisgrifio fy hun",
      NOT_TO_SAY: "Mae’n well gen i beidio â dweud",
    },
    ETHINICITY_DROPDOWN: {
      HEADING_1: "Gwyn",
      HEADING_2: "Grwpiau cymysg neu aml-ethnig",
      HEADING_3: "Asiaidd neu Asiaidd Prydeinig",
      HEADING_4: "Du, Du Caribïaidd, Caribïaidd neu Affricanaidd",
      HEADING_5: "Grŵp ethnig arall",
      HEADING_6: "Mae’n well gen i beidio â dweud",
    },
  },
  ACCOUNT_NOTICES: {
    RESET_LINK_SENT: "Mae ebost gyda dolen i ailosod dy gyfrinair ar ei ffordd.",
    SIGN_OUT_FIRST: "Allgofnodi yn gyntaf?",
    STAY_SIGNED_IN: "Aros wedi mewngofnodi",
    ENDS_SESSION: {
      INVITATION:
        "I ddefnyddio'r gwahoddiad hwn, byddi di'n cael dy allgofnodi. Bydd unrhyw beth rwyt ti wedi'i ysgrifennu ond heb ei anfon yn cael ei golli.",
      ANOTHER_USER:
        "Mae hyn yn mewngofnodi rhywun arall, ac yn dy allgofnodi di. Bydd unrhyw beth rwyt ti wedi'i ysgrifennu ond heb ei anfon yn cael ei golli.",
    },
  },
};
