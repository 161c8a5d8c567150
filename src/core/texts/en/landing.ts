/**
 * Supplies the dashboard, connection feed and project list wording that index.ts spreads into the
 * English table. That spread is shallow: a later feature with the same top-level group name would
 * replace the whole group, not merge its keys. Keys added here are also needed in the Welsh table.
 * DAY_LETTERS and DAY_NAMES are space-separated lists in the same Monday-first order, so splitting
 * each on spaces gives seven items and position 2 is "W" and "Wednesday"; a name containing a
 * space would shift the rest. TWO_DAYS equals DAYS in English but stays separate because Welsh
 * needs its own form.
 */
export const landing = {
  DASHBOARD_SCREEN: {
    DASHBOARD_TITLE: "My dashboard",
    PERSONAL_GAOL: "Personal goal",
    MENTORING_AIMS: "Mentoring topics",
    CHAT_WITH_MY_MENTOR: "Chat to my mentor",
    CHAT_TO: "Chat to ",
    CHECK_IN_TWICE_TITLE_ONE: "Check-in",
    CHECK_IN_TWICE_TITLE_TWO: " twice a week to maintain your streak",
    TWICE_A_WEEK_CHECK_IN_STREAK: " twice a week check-in streak",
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
  /** In English in both languages, like the posts and records shown with them. */
  CONNECTION_FEED: {
    WATCH: "Watch {title} >",
    TRENDING: "What's trending today",
    TRENDING_SUBTITLE: "Have your say and contribute to the conversations.",
    TO_COMMUNITY: "Post to the community >",
    ANONYMOUS: "by Anonymous",
    ASK_THE: "Ask the {expert}",
    ASK_QUESTION: "Ask {name} a question >",
    NO_EXPERT: "No {expert} available",
    EXPERT_PICTURE: "Expert profile",
    EVENTS: "Upcoming Events",
    EVENTS_SUBTITLE: "Add this to your calendar!",
    DATE: "Date",
    TIME: "Time",
    DESCRIPTION: "Description",
    REGISTER: "Register for event >",
    REGISTRATION: "Register Event",
    ARTICLE: "Submit an article",
    ARTICLE_SUBTITLE: "Got something to say, say it here!",
    SUBMIT: "Submit my article >",
  },
  DASHBOARDS: {
    NOT_LOADED: "The progress couldn't be loaded.",
    PROFILE_NOT_LOADED: "Your mentoring profile couldn't be loaded.",
    MENTEES_NOT_LOADED: "Your mentees couldn't be loaded.",
    /** Possessive before a noun: "Zoe's dashboard". */
    OWNER: "{name}'s",
    /** After the number 2: Welsh has a special form for it. */
    TWO_DAYS: "days",
    IS_FEELING: "{name} is feeling...",
    IN_WEEK_OF: "{name} is in week {week} of {total}",
    LATEST_MOOD: "Latest mood",
    DOWNLOAD_CERTIFICATE: "Download certificate",
    CERTIFICATE: "Certificate",
    /** Weekdays from Monday: letters for the weekly tracker, and full names for screen readers. */
    DAY_LETTERS: "M T W T F S S",
    DAY_NAMES: "Monday Tuesday Wednesday Thursday Friday Saturday Sunday",
    CHECKED_IN_ON: "Checked in this week: {days}",
    NOT_CHECKED_IN: "No check-in this week yet",
  },
  PROJECT_LIST_SCREEN: {
    NO_RECORDS_FOUND: "No Records Found",
    TOAST_MESSAGE: "You are offline",
  },
} as const;
