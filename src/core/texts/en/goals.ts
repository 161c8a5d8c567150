/**
 * Defines the English wording for moods, goal steps, prepared messages, results and the end of a
 * project. Callers pick an entry by situation and fill the braces. RESULTS covers the four
 * combinations of a first and second result: with 40 and 60, GROWN gives "Know yourself: 40
 * percent at the start, 60 percent now.", while BEFORE_ONLY, AFTER_ONLY and NEITHER avoid printing
 * a missing number. CHART_OF_ONE likewise drops the comparison that a single mood can't support.
 * Token names are case-sensitive and vary between entries, such as {name}, {first_name} and
 * {mentee_name}, so they must stay in step with the code that fills them.
 */
export const goals = {
  MOODS: {
    NONE: "No moods yet",
    CHART:
      "Graph of {count} moods from {first} to {last}. It began with {before} out of 5 and is {value} out of 5 now.",
    CHART_OF_ONE: "Graph with one mood: {value} out of 5 on {last}.",
    CHOICE: "{value} out of 5",
    NOT_SAVED_TITLE: "Your mood couldn't be saved",
    NOT_SAVED: "Do you want to try again?",
  },
  GOAL_STEP: {
    NOTE_NOT_SAVED: "Your note couldn't be saved. It's still here, so please try again.",
    NOTE_NOT_DELETED: "This note couldn't be deleted. Please try again.",
    OPEN: "Open: {title}",
    COMPLETED: "Completed: {title}",
  },
  PREPARED_MESSAGE: {
    TO: "Message {name}",
    NOT_SENT: "Your message couldn't be sent. It's still here, so please try again.",
    NOBODY_THERE: "There's no conversation to send this to yet. Please contact the Support Team.",
    GO_ON: "Go on without a message",
  },
  FAREWELL: {
    TO_DASHBOARD: "Go to dashboard",
    NO_CERTIFICATE: "Your certificate isn't here yet.",
    NOT_SAVED_TITLE: "One moment",
    NOT_SAVED:
      "We couldn't note that you've been here, so this page may come back. Do you want to try again?",
    LATER: "Go on",
  },
  RESULTS: {
    BEFORE: "At the start",
    AFTER: "Now",
    GROWN: "{title}: {before} percent at the start, {after} percent now.",
    BEFORE_ONLY: "{title}: {before} percent at the start. The second result is still to come.",
    AFTER_ONLY: "{title}: {after} percent now.",
    NEITHER: "{title}: no result yet.",
    NOT_LOADED: "The results couldn't be loaded.",
    TO_COME: "Your results are still to come. They take a moment to work out.",
    PROJECT_END: "the end of the project",
  },
  GOALS_SCREEN: {
    MY: "My ",
    NAME_PROGRESS_SO_FAR: "journey so far",
    PROGRESS_SO_FAR: "journey so far",
    POP_UP: {
      THINK_ABOUT_WHAT_PROGRESS_MEANS_TO_YOU_PERSONALLY:
        "Think about what progress means to you personally...",
      NOTES: "Notes",
      ADD: "ADD",
      SEND: "SEND",
      SHARE_WITH_MENTOR_SINGLE: "Share with mentor",
      SHARE_WITH_MENTOR: "Share with \nmentor",
      SHARE_WITH: "Share with ",
      CHAT_WITH: "Chat with ",
      UPDATE_TRACKER_SINGLE: "Update tracker",
      ADD_YOUR_NOTE_HERE: "Add your note here",
      MY_PERSONAL_GOAL_TRACKER: "My personal goal tracker",
      EVERY_STEP_IS_PROGRESS_KEEP_TALKING_TO_YOUR_MENTOR_AND_MAKE_EVEN_MORE_PROGRESS:
        "Every step is progress! Keep talking to your mentor and make even more progress.",
      HOW_ARE_YOU_FEELING_ABOUT_PERSONAL_GOAL_TODAY: "How are you feeling about your personal goal today?",
      GO_TO_MESSAGE_CHANNEL: "GO TO CHANNELS",
      PLEASE_FILL_THE_FIELD: "Please fill the field",
      MESSAGE_SENT: "Message sent",
      SHARE_NOTES_FOR_GOALS:
        '{hi} {mentor_name},\n\nI wanted to share the following notes I\'ve made about "{noteTitle}": \n\n{notes}',
      SHARE_NOTES_FOR_OFFBOARDING:
        "{hi} {mentor_name},\n\nThank you for your guidance and support. \n\nOur conversations have really helped me think about what I want to do next and I really appreciate the time you've spent sharing your experience with me.\n\nThank you so much.\n\n{menteeName}",
    },
  },
  TAVORA_BUDDY: {
    MENTEE_DASHBOARD: {
      ALL_YOUR_MENTORING_PROGRAMME_INFORMATION_SITS_HERE_ON_YOUR_DASHBOARD:
        "All your mentoring project information sits here on your dashboard.",
      YOU_CAN_PROGRESS_THROUGH_EACH_STAGE_AT_YOUR_OWN_PACE_AND_YOUR_MENTOR_WILL_HELP_AND_SUPPORT_YOU_ALONG_THE_WAY:
        "Progress through each section at your own pace with support from your mentor.",
      THE_MOST_IMPORTANT_THING_IS_TO_KEEP_TALKING_TO_YOUR_MENTOR:
        "The most important thing is to keep talking to your mentor!",
    },
    MENTOR_DASHBOARD: {
      CLICK_ON_THE_ORANGE_BUTTONS_BELOW_TO_SUPPORT_YOUR_MENTEE_THROUGH_THEIR_MENTORING_JOURNEY_RESULTS_AND_THE_PROJECT_ENDING:
        "Click on the orange buttons below to support your mentee through their mentoring journey results and the project ending.",
    },
    MENTEE_PERSONAL_GOALS: {
      YOU_HAVE_BEEN_ASSIGNED_FIVE_STEPS_TO_HELP_YOU_MOVE_TOWARD_YOUR_PERSONAL_GOAL:
        "{first_name} you've been assigned five {step} to help you move toward your personal goal.",
      EACH_STEP_IS_DESIGNED_TO_PROMPT_REFLECTION:
        "Each {step} is designed to prompt reflection on where you currently are and guide you toward your next actions.",
      WHENEVER_YOU_COMPLETE_A_STEP:
        "Whenever you complete a {step}, your mentor will be notified so they can offer support and help you develop your thinking.",
      ADDITIONAL_STEPS_WILL_BECOME_AVAILABLE:
        "Additional {steps} will become available throughout the project, and you'll receive a notification each time a new {step} is unlocked.",
    },
    MENTEE_PROFILE_IMAGE: {
      DONT_FORGET_TO_UPLOAD_YOUR_PROFILE_PICTURE_A_FRIENDLY_FACE_MAKES_YOUR_PROFILE_MORE_ENGAGING:
        "Don't forget to upload your {profilePicture} A friendly face makes your profile more engaging.",
      profilePicture: "profile picture!",
    },
    MENTOR_PERSONAL_GOALS: {
      MENTEE_HAS_BEEN_ASSIGNED_FIVE_STEPS:
        "{mentee_name} has been assigned five {step} to facilitate progress toward their personal goal.",
      EACH_STEP_FEATURES_SELF_REFLECTION:
        "Each {step} features self-reflection questions and encourages discussion of any of their thoughts with you.",
      YOU_WILL_BE_SENT_A_NOTIFICATION:
        "You will be sent a notification when {mentee_name} completes a {step} or if they require further support.",
      YOU_CAN_LOOK_THROUGH_THE_PERSONAL_GOAL_STEPS:
        "You can look through the personal goal steps by clicking on each {step} listed below.",
    },
    MENTEE_PROGRAMME_GOALS: {
      THE_TAVORA_MENTORING_PROGRAMME_IS_FOCUSED_ON_DELIVERING_THE_MENTORING_AIMS_LISTED_BELOW:
        "The {program_name} is focused on delivering the mentoring topics listed below.",
      YOU_HAVE_BEEN_GIVEN_SEVERAL_TASKS_TO_WORK_THROUGH_TO_HELP_ACHIEVE_THESE_MENTORING_AIMS:
        "{mentee_name}, you've been given several {tasks} to work through to help you get the most out of these mentoring topics.",
      WHENEVER_YOU_COMPLETE_A_TASK_YOUR_MENTOR_WILL_BE_NOTIFIED_SO_THEY_CAN_OFFER_SUPPORT_AND_HELP_YOU_DEVELOP_YOUR_SKILLS:
        "Whenever you complete a {task}, your mentor will be notified so they can offer support and help you develop your skills.",
      ADDITIONAL_TASKS_WILL_BECOME_AVAILABLE_THROUGHOUT_THE_PROGRAMME_AND_YOU_WILL_RECEIVE_A_NOTIFICATION_EACH_TIME_A_NEW_TASK_IS_UNLOCKED:
        "Additional {tasks} will become available throughout the project, and you'll receive a notification each time a new {task} is unlocked.",
    },
    MENTOR_PROGRAMME_GOALS: {
      THE_TAVORA_MENTORING_PROGRAMME_IS_FOCUSED_ON_DELIVERING_THE_MENTORING_AIMS_LISTED_BELOW:
        "The {program_name} is focused on delivering the mentoring topics listed below.",
      DARVAN_HAS_BEEN_GIVEN_SEVERAL_TASKS_TO_WORK_THROUGH_TO_HELP_ACHIEVE_THESE_MENTORING_AIMS:
        "Your mentee, {mentee_name}has been given several {tasks} to work through to help them get the most out of these mentoring topics.",
      EACH_TASK_INCLUDES_SELF_REFLECTION_QUESTIONS_OR_PRACTICAL_EXERCISES_TO_HELP_BUILD_DARVAN_CONFIDENCE_IN_THESE_AREAS:
        "Each {task} includes self-reflection questions or practical exercises to help build {mentee_name}'s confidence in these areas.",
      YOU_WILL_BE_SENT_A_NOTIFICATION_WHEN_DARVAN_COMPLETES_A_TASK_OR_IF_THEY_REQUIRE_FURTHER_SUPPORT:
        "You will be sent a notification when {mentee_name} completes a {task} or if they require further support.",
    },
  },
  OFF_BOARDING_SCREEN: {
    HELLO: "Hello {name}",
    YOU_HAVE_ALMOST_ARRIVED_AT_THE_END_OF_YOUR_MENTORING_JOURNEY:
      "You're almost at the end of your mentoring journey!",
    COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR: "Complete the exit questionnaire \nto receive your",
    FINAL_PROGRESS: " mentoring journey results",
    FINAL_PROGRESS_AND: " \nand ",
    CERTIFICATE: "certificate",
    THINKING_OF_LEAVING: "Thinking of leaving?",
    REMEMBER_YOUR_MENTOR_IS_HERE_TO_HELP: "Remember, your mentor is here \nto help",
    YOU: " you.",
    ONCE_YOU_EXIT_THE_PROGRAMME_YOU_WILL_NO_LONGER_HAVE_ACCESS_TO_YOUR_MENTOR:
      "Once you exit the project you will no longer have access to your mentor.",
    ID_LIKE_TO_STAY: "I'd like to stay",
    CONFIRM_EXIT_AND_END_MENTORING_RELATIONSHIP: "Confirm exit and end mentoring relationship",
    SORRY_TO_SEE_YOU_GO: "Sorry to see you go",
    PLEASE_COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR_FINAL:
      "Please complete your exit \nquestionnaire to get your final \n",
    PROGRESS_UPDATE: "progress update",
    AND: " and ",
    EXIT_QUESTIONNAIRE: "Exit questionnaire",
    THANK_YOU: "Thank you, {name}",
    YOU_HAVE_UNTIL_THIS_PROGRAMME_ENDS_ON_DATE_TO:
      "You have until this project ends on {endDate} to message your mentor, thank them and say goodbye.",
    YOU_HAVE_UNTIL_THIS_PROGRAMME_ENDS_ON_DATE_TO_MENTOR: "You have until this project ends on {endDate} ",
    TO_CONTINUE_MESSAGING_YOUR_MENTEE_AND_SAY_GOODBYE: "to continue messaging your mentee and say goodbye.",
    YOUR: "Your ",
    WILL_BE_AVAILABLE_FROM_YOUR_DASHBOARD_WHEN_THE_PROGRAMME_ENDS:
      " will be available from your dashboard when the project ends.",
    WE_HOPE_YOU_HAVE_ENJOYED_YOUR_MENTORING_EXPERIENCE_WITH_US:
      "We hope you've enjoyed your mentoring experience with us.",
    GOODBYE_MESSAGE_TO_MENTOR: "Goodbye message to mentor",
    BACK_TO_DASHBOARD: "Back to dashboard",
    WE_APPRECIATE_YOU_BEING_PART_OF_THIS_MENTORING_PROGRAMME:
      "We appreciate you being part of this mentoring project - ",
    YOUR_IMPACT_LASTS_FAR_BEYOND_THE_MENTORING_JOURNEY: "your impact lasts far beyond the mentoring journey!",
    YOUR_TIME_GUIDANCE_AND_SUPPORT_HAVE_HELPED_SHAPE_A_YOUNG_PERSONS_FUTURE:
      "Your time, guidance, and support have helped shape a young person's future.",
  },
  RECAP_SCREEN: {
    WRAP_UP: "wrap-up",
    NOW_TIME_FOR_YOUR: "Now, it's time for your",
    THANKS_FOR_COMPLETING_OUR_EXIT_QUESTIONNAIRE: "thanks for completing our exit questionnaire",
    MY: "My",
    MENTORING_JOURNEY_RESULTS_SMALL: " mentoring journey results",
    MY_MENTORING_JOURNEY_RESULTS: "{my} mentoring journey results",
    NAME_MENTORING_JOURNEY_RESULTS: "mentoring journey results",
    MENTORING_JOURNEY_RESULTS: "Mentoring journey results",
    SELF_AWARENESS: "Know yourself",
    PATHWAYS_INSIGHTS: "Your options",
    CAREER_READINESS: "Decide with confidence",
    S_WRAP_UP_STATS: "{name} wrap-up stats",
    DAY_ACTIVE: "Check-ins",
    MENTOR_AND_MENTEE_WRAP_UP_STATS: "{mentorMenteeName}\n wrap-up stats",
    DAYS_ACTIVE: "Check-ins",
    MESSAGE_EXCHANGED: "Mentoring pair's message exchanged",
    MESSAGES_EXCHANGED: "Mentoring pair's messages exchanged",
    VIDEO_CALL_MINUTES: "Video calls minutes",
    VIDEO_CALL_MINUTE: "Video call minute",
    GOODBYE: "Goodbye {name}",
    THANKS_FOR_PARTICIPATION: "Thanks for participating",
    HOPE_YOUVE_ENJOYED_THE_EXPERIENCE: "Hope you've enjoyed \nthe experience",
    TAP_FOR_THE_BIG_REVEAL: "Tap to reveal wrap-up",
    FINAL_USER_JOURNEY_RESULTS: "Mentoring journey results",
    SHARE_WITH_MENTOR_SINGLE: "Share with mentor",
    DOWNLOAD_CERTIFICATE: "Download certificate",
    I_HAVE_RECEIVED_MY_MENTORING_JOURNEY_RESULTS: "I've just received my mentoring journey results:",
    I_WANTED_TO_SHARE_THIS_WITH_YOU_AND_GET_YOUR_THOUGHTS:
      "I wanted to share this with you and get your thoughts",
    ENCOURAGE_TO_COMPLETE_THEIR_EXIT_QUESTIONNAIRE_SO_WE_CAN_SHARE_THEIR_MENTORING_JOURNEY_RESULTS_WITH_YOU:
      "Encourage {first_name} to complete their exit questionnaire so we can share their mentoring journey results with you.",
    MENTOR: {
      LETS_CHECK_OUT_YOUR_MENTORING_JOURNEY: "Let's check out your mentoring journey",
      IVE_JUST_SEEN_YOUR_MENTORING_JOURNEY_RESULTS_AND_I_WANTED_TO_SAY_WELL_DONE_ETC:
        "Big congrats on finishing your mentoring journey! However, it went, showing up and sticking with it is what really matters. \n\nIt was good to see your exit survey results - evevn if you're still figuring things out, that's all part of the process. \n\nWe can chat until {projectEndDate} - message anytime. Thanks for being part of this!",
      PLEASE_TAKE_A_FEW_MOMENTS_TO_COMPLETE_YOUR_EXIT_QUESTIONNAIRE_ETC:
        "Please take a few moments to complete your exit questionnaire etc..",
    },
  },
} as const;
