/**
 * Holds the English wording for the profile form, the picture editor and the profile builder's
 * slides, as literal types from which `wording.ts` can derive keys and placeholders. Some
 * sentences are cut into pieces whose outer spaces belong to the wording: " mentor " and " gain
 * clarity and insights " carry the blanks that their neighbours lack, so trimming them would run
 * words together when the pieces are joined. The line breaks inside the slide texts are part of
 * the wording too. Placeholders are filled by `formatString`: "Default Avatar Image {number}" with
 * 3 gives "Default Avatar Image 3". A table typed with `Translation` must repeat each key exactly
 * as spelled here.
 */
export const profile = {
  PROFILE_SCREEN: {
    LOSE_CHANGES: {
      TITLE: "Discard your changes?",
      TEXT: "You've changed your profile, but haven't saved it yet.",
      BUTTON: "Discard them",
    },
    FIRST_NAME: "First name",
    LAST_NAME: "Last name",
    EMAIL: "Email",
    PHONE_NUMBER: "Phone number",
    POST_CODE: "Home postcode",
    GENDER: "Gender",
    GENDER_DESCRIPTION:
      "Collecting gender data provides us with insights into the differences in social, educational and career opportunities users may have experienced because of their gender.",
    PLEASE_SELECT: "Please select",
    ETHINICITY: "Ethnicity",
    ETHINICITY_DESCRIPTION:
      "Collecting ethnicity data allows us identify and address any diversification gaps in our user base.",
    INFORMATION: "Information",
    HEADER_TITLE:
      "Please add a profile image that is appropriate and that you feel will represent you well on the site",
    APPROPRIATE_TEXT: "Appropriate profile images are:",
    TAG_LINE: "A head and shoulders photograph of you",
    TICK_ICON_TEXT: "A picture of a pet, landscape of nature",
    TICK_ICON_TEXT_2: "A picture that demonstrates a hobby or interest",
    BOTTOM_LINE:
      "Some projects may have different criteria for profile pictures - please chat to us through the support team conversations if you have any questions.",
    PROFILE_UPDATE_MESSAGE: "Profile updated successfully",
    NEW_MESSAGE_NOTIFICATION: "I want to receive new message notifications",
    CONTACT_DETAILS: "Contact details",
    NOTIFICATIONS: "NOTIFICATIONS",
    NOIFICATION_PREFERENCES: "Notification preferences",
    TOOL_TIP_TEXT: "Notifications include new message notifications and service reminders.",
    MENTOR_PROFILE_TEXT: "MATCHING PROFILE",
    CANCEL: "Cancel",
    DELETIONMESSAGE:
      "I would like to permanently delete my profile from the mentoring platform.  I understand that this means I will no longer be able to access my mentoring conversations, certificates or resources once deletion is complete.",
    CONFIRM: "Confirm",
    POP_UP_MESSAGE: "Do you want to continue?",
    DELETE_HEADER: "Delete Account",
    DELETE_PROFILE: "DELETE PROFILE",
    FURTHER_ACCOUNT_SETTINGS: "FURTHER ACCOUNT SETTINGS",
    ACCOUNT_SETTINGS: "Account settings",
    MY_MENTORING_GOAL: "My mentoring goal",
    BADGES: "Badges",
    SELF_ASSESSMENT_QUIZ_SUMMARY: "Self assessment quiz summary",
    SELF_ASSESSMENT_QUIZ_RESPONSES: "Self assessment quiz responses",
    LEAVE_PROGRAMME: "Leave Project",
    CHANGE_MENTOR: "Change Mentor",
    ADD_LEAVE_NOTE: "Reason",
    EARLY_EXIT_FROM_MENTORING_PROGRAMME: "Early exit from mentoring project",
    ONCE_YOU_EXIT_THE_PROJECT_YOU_WILL_NO_LONGER_HAVE_ACCESS_TO_YOUR_MENTOR:
      "Once you exit the project you will no longer have access to your mentor.",
    PLEASE_STATE_THE_REASON_FOR_EXITING_THE_PROJECT_EARLY_IN_THE_BOX_BELOW:
      "Please state the reason for exiting the project early in the box below.",
    ARE_YOU_SURE_YOU_WANT_TO_CONTINUE: "Are you sure you want to continue?",
    DO_YOU_WANT_TO_CHANGE_MENTOR: "Change mentor request",
    PLEASE_LET_US_KNOW_WHY_YOU_ARE_REQUESTING_A_CHANGE_OF_MENTOR_IN_THE_BOX_BELOW:
      "Please let us know why you’re requesting a change of mentor in the box below",
    CHANGE_MENTOR_REASON: "Reason",
    LEAVE_REQUEST_WAITS: "Your request has been created already",
    LEAVE_REQUEST_SENT: "A leave Request has been created succesfully",
  },
  PROFILE_PICTURE: {
    CHANGE: "Change profile picture",
    UNDER_REVIEW: "Under Review",
    CAMERA: "Take a new picture",
    GALLERY: "Upload from gallery",
    SELECT_AVATAR: "Select your avatar",
    DEFAULT_AVATAR: "Default Avatar Image {number}",
    CLEAR: "Close profile picture editor",
  },
  PROFILE_BUILDER_SLIDER: {
    MY: "My",
    YOUR_PROFILE_BUILDER_SUMMARY_RESULTS: "{my} profile builder summary results",
    WITH_GOOD_SELF_AWARENESS_AND_CAREER_READINESS_LOOK_FORWARD_TO_THE_JOURNEY_AHEAD_WITH_A:
      "With good self-awareness and career readiness, look forward to the journey ahead, with a",
    MAENTOR: " mentor ",
    THAT_CAN_HELP_YOU_EXPLORE_YOUR_OPTIONS_AND: "that can help you explore your options and",
    GAIN_CLARITY_AND_INSIGHTS: " gain clarity and insights ",
    ALONG_THE_WAY: "along the way",
    NEXT: "Next",
    WELL_DONE: "Well done {name} ",
    YOUVE_COMPLETED_YOUR_PROFILE_AND_SET_A_PERSONAL_GOAL:
      "- you've \n completed your profile and set\n a personal goal",
    YOUVE_COMPLETED_YOUR_PROFILE_AND_SET_YOUR_PERSONAL_GOAL:
      "- you've \n completed your profile and set\n your personal goal",
    A_MENTOR_HAS_BEEN_CHOSEN_FOR_YOU_LETS_GO_MEET_THEM:
      "A mentor has been chosen for you. Let's go meet them",
    NOW_LETS_CHOOSE_A_MENTOR: "Now let's choose a mentor",
    CONTINUE: "Continue",
  },
} as const;
