/**
 * Defines the English wording for welcoming, signing in, signing up and recovering an account.
 * Callers join many entries into sentences, which is why some end in a space: ENTRY_TEXT,
 * SECOND_TEXT and THIRD_TEXT together read "Connect with an inspirational mentor to explore your
 * next steps", and so on. Trimming them would glue words together. The closing as const makes the
 * table read-only to the type checker and gives each entry its exact text as its type, though it
 * freezes nothing at run time. A translation therefore can't be typed with bare typeof, which
 * would accept only the English sentences.
 */
export const accounts = {
  WELCOME_SCREEN: {
    ENTRY_TEXT: "Connect with an ",
    SECOND_TEXT: "inspirational mentor ",
    THIRD_TEXT: "to explore your next steps and unlock new possibilities",
    SIGN_UP: "Sign up",
    SIGN_IN: "Log in",
    SWITCH_PROFILE: "Switch profile",
    LOGIN_WITH: "Login with",
  },
  LOGIN_SCREEN: {
    REMEMBER_ME: "Remember Me?",
    FORGOT_LOGIN_DETAILS: "Forgot your logging details?",
    GET_HELP_TEXT: "Get help signing in.",
    GET_MAGIC_LINK: "Send me a sign-in link",
    PLACEHOLDERS: {
      EMAIL: "Email or Phone Number",
      PASSWORD: "Password",
    },
  },
  MAGIC_LINK_SCREEN: {
    MAGIC_LINK_LINE:
      "Forgotten your password? Enter the email address or phone number you use to log in to your account and we'll send a sign in link.",
    SEND: "Send",
  },
  FORGOT_PASSWORD_SCREEN: {
    FORGOT_PASSWORD_LINE:
      "Forgotten your password? Enter the email address or mobile number you used to register your profile and we will send you a password reset link.",
    SEND: "Send",
    LINK_TEXT:
      "We’ve sent you a link in an email or a 5 digit code to your mobile. Haven’t received anything?",
    RESEND_CODE: "Resend Code",
    RESET_YOUR_PASSWORD: "Reset your password",
    RESET_PASSWORD: "New password",
  },
  SIGN_UP_SCREEN: {
    ENTER_PROJECT_CODE: "Enter your access code",
    PROJECT_CODE: "Access code",
    JOIN_PROJECT: "Join project",
    ETHINICITY: "Ethnicity",
    ETHINICITY_DESCRIPTION:
      "Collecting ethnicity data allows us identify and address any diversification gaps in our user base.",
    CREATE_PROFILE: "Create profile",
    ALREADY_HAVE_A_PROFILE: "Already have a profile?",
    GENDER: "Gender",
    GENDER_DESCRIPTION:
      "Collecting gender data provides us with insights into the differences in social, educational and career opportunities users may have experienced because of their gender.",
    ACCESS_CODE_DESCRIPTION:
      "You should have received this six letter code by email or during your welcome session",
    PRIVACY_NOTICE: "Privacy Notice",
    TERMS_AND_CONDITION: "Terms and Conditions",
    BY_CLICKING: "By Clicking",
    CREATE_PROFILE1: "Create profile",
    BY_CONTINUING: "By continuing",
    YOU_ACCEPT: "you accept our ",
    TERMS_AND_CONDITIONS: "Terms and Conditions",
    TEXT_LINE: "and agree that we may collect and process your personal information as described in our ",
    TO_CONFIRM_YOUR_EMAIL_ADDRESS_TAP_THE_LINK_WE_SENT_TO_YOU:
      "To confirm your email address, tap the link we sent to you.",
    BACK_TO_WELCOME_SCREEN: "Back to welcome screen",
    CHECK_YOUR_EMAIL: "Check your email",
    GENDER_DROPDOWNS: {
      MALE: "Male",
      FEMALE: "Female",
      NON_BINARY: "Non-Binary",
      I_PREFER: "I prefer to self-describe",
      NOT_TO_SAY: "Prefer not to say",
    },
    ETHINICITY_DROPDOWN: {
      HEADING_1: "White",
      HEADING_2: "Mixed or Multiple ethnic groups",
      HEADING_3: "Asian or Asian British",
      HEADING_4: "Black, African, Caribbean or Black British",
      HEADING_5: "Other ethnic group",
      HEADING_6: "Prefer not to say",
    },
  },
  ACCOUNT_NOTICES: {
    RESET_LINK_SENT: "An email with a link to reset your password is on its way.",
    SIGN_OUT_FIRST: "Sign out first?",
    STAY_SIGNED_IN: "Stay signed in",
    /** Confirmations for changes that sign the user out. */
    ENDS_SESSION: {
      INVITATION:
        "To use this invitation, you'll be signed out. Anything you've written but not sent will be lost.",
      ANOTHER_USER:
        "This signs in somebody else, and signs you out. Anything you've written but not sent will be lost.",
    },
  },
} as const;
