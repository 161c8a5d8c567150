function words<Word extends string>(...list: Word[]) {
  return Object.fromEntries(list.map((word) => [word, word])) as { readonly [Each in Word]: Each };
}

/** Identifiers that are compared by name: record types, states, steps. Changing one breaks the comparison. */
export const ENUM_CONSTANT = {
  // Record types and states from the server
  ...words("matching_users", "mentor"),
  MATCHED_STATE: "matched",
  EntrySelfAssessment: "entry_self_assessment",
  ExitSelfAssessment: "exit_self_assessment",

  // App states as React Native reports them
  app_state_active: "active",
  app_state_background: "background",
  app_state_inactive: "inactive",

  // States of the current call, and the words that identify call messages in the chat
  ...words("connected", "connecting", "connectingZoom", "reconnecting", "disconnected", "only"),
  ...words("started_at", "ended_at"),
  missed_call: "missed-call",

  // Steps of pop-ups and sliders
  ...words("Main", "Notes", "ShareWithMentor", "UpdateTraker"),
  ...words("OffBoardingScreenOne", "OffBoardingScreenTwo", "OffBoardingScreenThree", "OffBoardingScreenFour"),
  ...words("RecapScreenOne", "RecapScreenTwo", "RecapScreenThree", "RecapScreenFour"),
  ...words("ProfileBuilderScreenOne", "ProfileBuilderScreenTwo", "ProfileBuilderScreenThree"),

  // Questions of the matching forms, and question types
  ...words("short_biography", "intro_message_mentor", "select_four", "skills", "max_matches"),
  ...words("short_text", "long_text", "text", "multiple_choice", "choice", "choices"),

  // Profile sections: ids, and their labels in both languages
  ContactDetails: "Contact details",
  MentoringProfile: "Mentoring profile",
  Notifiations: "Notifications",
  Badges: "Badges",
  AccountSetting: "Account settings",
  ...words("leaveProgramme", "changeMentor"),

  // Screen from which the goal pop-up was opened
  ...words("goals", "offBoarding"),
  WRAP_UP_MESSAGE: "wrap_up_message",
  MENTOR_MESSAGE_TO_MENTEE: "mentor_message_to_mentee",
} as const;
