function words<Word extends string>(...list: Word[]) {
  return Object.fromEntries(list.map((word) => [word, word])) as { readonly [Each in Word]: Each };
}

/** The app's own vocabulary: steps, states and kinds that are compared by name. */
export const ENUM_CONSTANT = {
  // Record types and states of the server
  ...words("matching_users", "mentor"),
  MATCHED_STATE: "matched",
  EntrySelfAssessment: "entry_self_assessment",
  ExitSelfAssessment: "exit_self_assessment",

  // What the phone says of the app
  app_state_active: "active",
  app_state_background: "background",
  app_state_inactive: "inactive",

  // The call in progress, and the words by which the chat knows a call message
  ...words("connected", "connecting", "connectingZoom", "reconnecting", "disconnected", "only"),
  ...words("started_at", "ended_at"),
  missed_call: "missed-call",

  // Steps of pop-ups and sliders
  ...words("Main", "Notes", "ShareWithMentor", "UpdateTraker"),
  ...words("OffBoardingScreenOne", "OffBoardingScreenTwo", "OffBoardingScreenThree", "OffBoardingScreenFour"),
  ...words("RecapScreenOne", "RecapScreenTwo", "RecapScreenThree", "RecapScreenFour"),
  ...words("ProfileBuilderScreenOne", "ProfileBuilderScreenTwo", "ProfileBuilderScreenThree"),

  // Questions of the matching forms, and their types
  ...words("short_biography", "intro_message_mentor", "select_four", "skills", "max_matches"),
  ...words("short_text", "long_text", "text", "multiple_choice", "choice", "choices"),

  // Sections of the profile: ids and, in both languages, their labels
  ContactDetails: "Contact details",
  MentoringProfile: "Mentoring profile",
  Notifiations: "Notifications",
  Badges: "Badges",
  AccountSetting: "Account settings",
  ...words("leaveProgramme", "changeMentor"),

  // Where the composer of the goal pop-up was opened from
  ...words("goals", "offBoarding"),
  WRAP_UP_MESSAGE: "wrap_up_message",
  MENTOR_MESSAGE_TO_MENTEE: "mentor_message_to_mentee",
} as const;
