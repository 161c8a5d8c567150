/**
 * Gives the matching journey its English wording, from the welcome and survey pages to choosing a
 * mentor and writing a bio or first message; index.ts spreads it into the shared table by
 * top-level group. In MENTOR_TYPEFORM_INFO each INTRO text has a {boldText} slot for the _BOLD
 * text of the same name, so INTRO_ONE opens with "✅ 1. Start with a friendly greeting." Pairs go
 * by key, not by the printed number: INTRO_SIX_BOLD shows 5, since INTRO_FIVE is an unnumbered
 * tip. Survey PART pieces have no spaces at their ends, so "Mentoring can support" and "you" need
 * a gap or separate layout when joined.
 */
export const matching = {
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
  SURVEY_LANDING_PAGE: {
    START: "Start",
    TAKES_5_MIN: "Takes 5 minutes",
    FOOTER1: "This will help you reflect on things you could chat to your mentor about",
    FOOTER2: "Why we collect this information and how we use it",
    EXIT_FOOTER2: "Why we collect this information and how we use it",
    HEADER: {
      PART1: "Mentoring can support",
      PART2: "you",
      PART3: "to achieve your goals",
      PART4: "Get ready for mentoring",
      PART5: "by answering some questions",
    },
    POP_UP: {
      PART1:
        "To make sure our activities are valuable to the people who use our services, we ask mentors and mentees to complete a questionnaire at the start and end of a project. Completing this form should take roughly 5 minutes.",
      PART2: "There are no right or wrong answers - just say what you think.",
      PART3:
        "Please answer as honestly and accurately as possible. Your responses will help us understand how to improve our mentoring programmes.",
      PART4:
        "We will fully anonymise your response so any identifying information (e.g. date of birth or postcode) will never appear publicly, or in any reports that arise from the feedback you provide.",
      THANKYOU: "Thankyou!",
    },
    EXIT_HEADER: {
      PART1: "Did mentoring work for",
      PART2: "you",
    },
    EXIT_FOOTER1: {
      PART1: "Your mentoring project is coming to an end",
      PART2: "Answer these questions to reflect on what",
      PART3: "you",
      PART4: "can take away from mentoring",
      PART5: "and help shape Tavora's future programmes for mentees like you!",
    },
  },
  MENTEE_TYPEFORM: {
    FOOTER: "Mentoring can help you open doors you never knew existed!",
    FIND_MENTOR: "Find my mentor now!",
    WELCOME: "Welcome",
    INFO_TEXT:
      "We're thrilled to have you on board,\nready to make a positive difference in\nthe lives of young people",
    TELL_MENTEES: "Create your profile and get ready to be matched!",
    LETS_GET_STARTED: "Let's get started!",
    FIND_MY_MENTOR_NOW: "Find my mentor now!",
    RE_SUBMIT_FORM: "Resubmit form!",
    Mentee_Response_Not_Found: "We are still processing your request. Please try again shortly.",
    YOU_HAVE_COMPLETED_YOUR_PROFILE_AND_SET_SET_YOUR_PERSONAL_GOAL:
      "you've completed your profile and set your personal goal",
    YOURE_ONE_STEP_CLOSER_TO_STARTING_YOUR_MENTORSHIP_JOURNEY:
      "You're one step closer to starting your mentorship journey!",
    OUR_TEAM_IS_CURRENTLY_REVIEWING_YOUR_INFORMATION_A_MENTOR_WILL_BE_ASSIGNED_TO_YOU_SHORTLY_AND_YOULL_RECEIVE_AN_UPDATE_ONCE_THE_MATCH_IS_CONFIRMED:
      "Our team is currently reviewing your information. A mentor will be assigned to you shortly, and you'll receive an update once the match is confirmed",
    IF_YOU_HAVE_ANY_DOUBTS_PLEASE_REACH_OUT_TO_US_USING_THE_SUPPORT_TEAM_CHAT_OR_CONTACT_US_AT:
      "If you have any doubts, please reach out to us using the Support team chat or contact us at",
    FOR_SUPPORT_FINDING_YOUR_MENTOR: "for support finding your mentor!",
    Header: {
      HELLO: "Hello",
      WELCOME: "Welcome to",
    },
  },
  MENTOR_CARD: {
    CHOOSE_AS_MENTOR: "Choose as mentor",
    ABOUT_ME: "ABOUT ME",
    QUALIFICATIONS: "QUALIFICATIONS",
    I_CAN_HELP: "I CAN HELP YOU WITH",
    READ_MORE: "Read more about ",
    MENTOR_COUNT: {
      YOU_HAVE: "You have",
      MATCHED_MENTORS: "matched mentors!",
      MATCHED_MENTOR: "matched mentor!",
    },
  },
  MENTOR_DETAIL: {
    SKILLS: "TOP THREE SKILLS",
    COMPATIBILITY: "COMPATIBILITY",
    BACK: "Back to mentors list",
    READY_TO_MATCHED: "Ready to be matched?",
    CANCEL: "Cancel",
    CONFIRM: "Confirm",
    CONFIRM_CHOICES1: "Confirm your choice now",
    CONFIRM_CHOICES2: "or click cancel to select again.",
    MESSAGE: "Once confirmed you will be matched instantly and your new mentor will be notified.",
  },
  MENTOR_PROFILE_SCREEN: {
    PROFILE_PICTURE: "Profile Picture",
    BIOGRAPHY: "Biography",
  },
  MENTOR_TYPEFORM_INFO: {
    INTRO_MESSAGE: {
      TITLE: "Welcome your new mentee with a friendly message!",
      INTRO_ONE: "{boldText} Use their first name and keep it warm and simple.",
      INTRO_ONE_BOLD: "✅ 1. Start with a friendly greeting.",
      INTRO_TWO: "{boldText} Tell them your name, what you do and why you became a mentor.",
      INTRO_TWO_BOLD: "✅ 2. Introduce yourself.",
      INTRO_THREE: "{boldText} A hobby, a favourite film or a fun fact helps to break the ice.",
      INTRO_THREE_BOLD: "✅ 3. Share something personal.",
      INTRO_FOUR:
        "{boldText} Let them know you're looking forward to supporting them and that no question is too small.",
      INTRO_FOUR_BOLD: "✅ 4. Be encouraging.",
      INTRO_FIVE:
        "{boldText} \nMentees are expected to check in at least twice a week. Let them know when you're usually around, and try to answer their messages within 2–3 days.",
      INTRO_FIVE_BOLD: "💡 Set communication expectations\u200b",
      INTRO_SIX:
        '{boldText} It gives them an easy way to reply, such as "What would you like to get out of mentoring?"',
      INTRO_SIX_BOLD: "✅ 5. End with an open question.",
    },
    BIO_MESSAGE: {
      TITLE: "📝 Mentor Bio Tips",
      SUB_TITLE: "Try including:",
      FOOTER_TITLE:
        'Use a relaxed, down-to-earth tone—be real, relatable and encouraging. There\'s no one "right way" to write this—just be yourself.',
      INTRO_ONE: "{boldText} This is your chance to introduce yourself to your mentee.",
      INTRO_ONE_BOLD: "Keep it short and friendly: about five sentences is perfect.",
      INTRO_TWO: '{boldText} a simple "Hi, I\'m Sam!" works well.',
      INTRO_TWO_BOLD: "• A greeting and your name:",
      INTRO_THREE: "{boldText} your job or studies, and the steps that led you to them.",
      INTRO_THREE_BOLD: "• What you do and how you got there:",
      INTRO_FOUR: "{boldText} something that shows the person behind the job title.",
      INTRO_FOUR_BOLD: "• A fun fact or hobby:",
      INTRO_FIVE: "{boldText} the topics, skills or decisions you can help with.",
      INTRO_FIVE_BOLD: "• How you can support your mentee:\u200b",
      INTRO_SIX:
        "{boldText} show that you understand what's on their mind, such as exams, applications or confidence.",
      INTRO_SIX_BOLD: "• The challenges they may face:",
    },
  },
  MATCHING_NOTICES: {
    NO_FORM: "The questions can't be shown at the moment. Please try again in a little while.",
    SPOKEN: {
      MENTOR_LANDING_PAGE: "mentor landing page",
      MENTEE_LANDING_PAGE: "mentee landing page",
      OUR_PREVIOUS_MENTEES: "our previous mentees",
      MENTEE: "mentee {number}",
    },
  },
} as const;
