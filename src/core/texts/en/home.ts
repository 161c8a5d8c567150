/**
 * Holds English wording for the landing, dashboard and guidance screens as one nested constant,
 * grouped by screen and then by role. Names in braces, such as {currentWeek} and {totalWeek}, are
 * slots to be filled before display: with 3 and 12 the text reads "You are in week 3 of 12". Slot
 * names and keys are matched by spelling, so changing one means changing its users too. Many
 * values are pieces of a sentence, and the spaces at their ends and the \n breaks are part of the
 * layout. Because of "as const", each value is a readonly literal type, and keys can stay while
 * wording changes.
 */
export const home = {
  GENERIC_LANDING_PAGE: {
    HELLO: "Hello",
    TAKE_ME_TO_CONVERSATIONS: "Take me to my conversations!",
    TOP_TIP: "Top Tip",
    WELCOME_TEXT: "Welcome to Tavora Connections",
    HI: "Hi",
    INTRO: "You’re about to start your mentoring journey. Let’s see what’s waiting for you",
    CHANNEL_BUTTON_TEXT: "Got it! Take me to my channels",
    POSTED: "Posted",
    BY: "by",
    NO_TRENDING_POST: "No Trending Post Available",
    TODAY: "today",
    YESTERDAY: "yesterday",
    CANT_BE_BLANK: "can't be blank",
    SELECT_ONE_OPTION: "Select at least one option",
    SHORT_BIO: " Write a short bio about yourself",
    INTRO_MESSAGE_MENTOR: "Write a intro message to your mentee",
    QUESTION: "What things can you help your mentee with? Please select 4 options.",
    SELECT_FOUR_TASKS: "You need to select four tasks",
    QUESTION_2: "What are your top three skills?",
    TOP_SKILLS: "Top Skills",
    MAXIMUM_MACHES: "Maximum matches",
    SELECT_MACHES: "Select matches",
    SUBMIT_FOR_REVIEW: "Submit For Review",
    UPDATE_PROFILE_INFO: "Update Profile Info",
    CREATE_PROFILE_1: "Your profile",
    CREATE_PROFILE_2:
      "is the first thing mentees see when choosing they're mentor. Think of it as your shop window: how will you show mentees what you can offer them in a clear and exciting way?",
    BIOGRAPHY_INFO: "Click on 'i' to find more information on what to include in your biography",
    BIOGRAPHY_TITLE_INFO: "Biography Information",
    BIOGRAPHY_CONTENT_INFO: "We recommend you include the following in your bio:",
    BIOGRAPHY_INFO_1: "A short, warm greeting",
    BIOGRAPHY_INFO_2: "A couple of sentences on your skills and experience",
    BIOGRAPHY_INFO_3: "A couple of sentences on your hobbies and interests",
    BIOGRAPHY_INFO_4: "How you can help your mentee",
    AUTO_INCLUDE_A_WARM_GREETING_A_COUPLE_OF_SENTENCES_ON_YOUR_SKILLS_AND_EXPERIENCE_YOUR_HOBBIES_AND_INTERESTS_AND_HOW_YOU_CAN_HELP_YOUR_MENTEE:
      "Use a relaxed, down-to-earth tone—be real, relatable, and encouraging. There’s no one “right way” to write this—just be yourself.\n\n{exampleBioTitle}\n\n{mentorBioMessage}",
    MENTOR_BIO_MESSAGE_EXAMPLE_TITLE: "📌 Example:",
    MENTOR_BIO_MESSAGE_EXAMPLE:
      "Hi, I'm Alex! I studied biology at university and now I work in sports science. When I'm not at work, you'll find me out running or trying a new recipe.\n\nAsk me about choosing your subjects, student life or staying calm before exams—I've been there too!",
    AUTO_WELCOME_YOUR_NEW_MENTEE_WITH_A_FRIENDLY_MESSAGE_LET_THEM_KNOW_HOW_YOU_CAN_SUPPORT_THEM_AND_WHAT_THEY_CAN_EXPECT_NOW_THAT_YOU_HAVE_BEEN_MATCHED_YOU_SHOULD_END_BY_POSING_A_QUESTION_TO_PROMPT_A_REPLY:
      "Welcome your new mentee with a friendly message!\n\n{exampleTitle}\n\n{mentorIntroMessage}",
    MENTOR_INTRODUCTION_MESSAGE_EXAMPLE_TITLE: "📝 Example first message:",
    MENTOR_INTRODUCTION_MESSAGE_EXAMPLE:
      "\"Hi! I'm [your name] and I'm a [job title] at [company]. Outside work I love [your interests].\n\nI'm really looking forward to being your mentor! I usually check my messages on [days and times], so that's when you can expect to hear from me. What would you most like to get out of mentoring?\"",
    MENTOR_DETAILS: {
      TOP_LINE: "The mentors may not tick all of your boxes but they have",
      SKILLS_AND_EXP: " skills and experience ",
      LAST_LINE: "that will be useful to you!",
      THEY_ARE: "They are",
      FREINEDLY_HELPFUL: " friendly, helpful and well trained ",
      TO_SUPPORT: "to support you.",
      SPEAKING_TO_PEOPLE:
        "Speaking to people with different interests and experiences is also a great way to",
      DEVELOP_YOURSELF: " develop yourself ",
      AND_HELP: "and help with your",
      DECISSION_MAKING: " decision making. ",
    },
  },
  DASHBOARD_SCREEN: {
    DASHBOARD_TITLE: "My dashboard",
    PERSONAL_GAOL: "Personal goal",
    MENTORING_AIMS: "Mentoring topics",
    CHAT_WITH_MY_MENTOR: "Chat to my mentor",
    CHAT_TO: "Chat to ",
    CHECK_IN_TWICE_TITLE_ONE: "Check-in",
    CHECK_IN_TWICE_TITLE_TWO: " twice a week to maintain your streak",
    TWICE_A_WEEK_CHECK_IN_STREAK: " twice a week check-in streak",
    IS_FEELING: " is feeling...",
    YOU_ARE_IN_WEEK_OF: "You are in week {currentWeek} of {totalWeek}",
    THE_PROJECT_HAS_ENDED: "The project has ended",
    STEP: " step ",
    STEPS: " steps ",
    TO_HELP_YOU_REACH_YOUR_GOAL: "to help you reach your goal",
    TASK: " task ",
    TASKS: " tasks ",
    LEFT_TO_COMPLETE: "left to complete",
    GREATE_TO_SEE_YOU: "Great to see you, {name}!",
    YOU_HAVE_CHECKED_IN_TWICE_THIS_WEEK_AND_EARNED_YOUR_WEEK_BADGE_KEEP_BEING_AWESOME:
      "You’ve checked in twice this week and earned your week {count} badge. Keep being awesome!",
    STEPS_REMAINING_OF_TOTAL_STEPS: "{remainig} of {totalSteps}",
    DAY: "day",
    DAYS: "days",
    WEEK: "week",
    WEEKS: "weeks",
    CURRENT_STREAK: "Current streak",
    RECORD_STREAK: "Record streak",
    PERSONAL_GOAL_TRACKER: "personal goal tracker",
    IN_A_WEEK: " is in week ",
    OF: " of ",
    ONBOARDING_SCREEN: {
      WELL_DONE: "Well done {name}",
      FOR_SENDING_YOUR_FIRST_MESSAGE: " for sending \nyour first message!",
      NOW_ITS_OVER_TO_YOUR_MENTOR_TO_GET_BACK_TO_YOU: "Now it's over to \nyour mentor to get back to you!",
      THIS_IS_THE_PERFECT_TIME_TO_CHECK_OUT_YOUR_DASHBOARD_AND_SEE_WHAT_YOUR:
        "This is the perfect time to check \nout your dashboard and see \nwhat your",
      NEXT_STEPS: " next steps ",
      NEXT_STEPS_HEADER: "Next steps",
      ARE: "are...",
      CHECK_IN_TWICE_A_WEEK_TO: "Check-in twice a week to",
      KEEP_YOUR_STREAK: "\nkeep your streak.",
      UPDATE_YOUR_DASHBOARD_TO_TRACK_PROGRESS_TOWARDS_YOUR_GOAL:
        "Update your dashboard to track \nprogress towards your goal.",
      COLLECT_BADGES_ALONG_THE_WAY_AND_GAIN_A_CERTIFICATE_AT_THE_END_OF_THE_PROGRAMME:
        "Collect badges along the way \nand gain a certificate at the end \nof the project!",
      GO_TO_DASHBOARD: "Go to dashboard",
    },
    MENTOR_ONBOARDING: {
      NOW_SIT_BACK_AND_RELAX_WE_WILL_LET_YOU_KNOW_WHEN_YOU_HAVE_BEEN_MATCHED_TO_A_MENTEE:
        "Now sit back and relax \nWe'll let you know when \nyou've been matched to a \nmentee",
      ONCE_MATCHED_YOU_WILL_BE_ABLE_TO_ACCESS_YOUR_MENTEES_DASHBOARD_WHICH_CONTAINS_ALL_THE_INFORMATION_YOU_NEED_TO_SUPPORT_YOUR_MENTEE:
        "Once matched you'll be \n able to access your \nmentee's dashboard \nwhich contains all the \ninformation you need to \nsupport your mentee",
      YOU_WILL_RECEIVE_NOTIFICATIONS_WHEN_YOUR_MENTEE_COMPLETES_A_TASK_OR_WHEN_THEY_MIGHT_NEED_YOUR_SUPPORT:
        "You will receive \nnotifications when your \nmentee completes a task \nor when they might need \nyour support",
      KEEP_THE_CONVERSATION_FLOWING_ENJOY_THE_JOURNEY_AND_REMEMBER_EVERY_MESSAGE_IS_A_STEP_FORWARD:
        "Keep the conversation flowing, enjoy the journey, and remember—every message is a step forward!",
    },
    MENTOR: {
      RECOMMENDED_ACTIONS: "Recommended actions",
      VIEW_DASHBOARD: "View dashboard",
      VIEW_WRAP_UP: "View wrap-up",
      VIEW_MENTORING_JOURNEY_RESULTS: "View mentoring journey results",
      SEND_MESSAGE: "Send message",
    },
  },
  MENTOR_DASHBOARD_SCREEN: {
    DASHBOARD_TITLE: "My mentoring dashboard",
    MY_MENTEES: "My mentees",
    MENTEES_RELEASING: "Mentees ending soon",
    DASHBOARD: "dashboard",
    PERSONAL_GAOL_PAGE: "personal goal",
    MENTORING_AIMS: "mentoring topics",
  },
  LANDING_PAGE: {
    MENTOR: {
      MY_MENTORING_DASHBOARD: "My mentoring dashboard",
      YOULL_RECEIVE_A_NOTIFICATION_AS_SOON_AS_YOURE_MATCHED:
        "You'll receive a notification as soon as you're matched.",
      THIS_CAN_TAKE_A_FEW_DAYS_AS_MENTEES_ARE_ACTIVELY_SIGNING_UP_TO_THE_PROGRAMME:
        "This can take a few days as mentees are actively signing up to the project.",
      ONCE_YOUVE_MATCHED_YOULL_BE_ABLE_TO_SEE_YOUR_MENTEES_ON_THIS_DASHBOARD:
        "Once you're matched, you'll be able to see your mentees on this dashboard.",
      HAPPY_MENTORING: "Happy Mentoring!",
      OFF_BOARDING_SCREEN: {
        YOU_HAVE_ALMOST_ARRIVED_AT_THE_END_OF_YOUR_MENTORING_JOURNEY:
          "You have almost arrived at the end of your mentoring journey.",
        CERTIFICATE: "certificate",
        COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR_FINAL_PROGRESS_UPDATE_AND_CERTIFICATE:
          "Complete your exit questionnaire to get your {finalProgress} and {certificate}.",
      },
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
} as const;
