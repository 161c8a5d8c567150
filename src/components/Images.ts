/** The asset id that `require` returns for a bundled picture. */
type File = number;

export type Layer = { file: File; motion: "turn" | "jump" | "twinkle" | "sway" | "fall" | "drift" };

/** All kinds of entries in `Images`. `Picture` can show each of them. */
export type AnyPicture = File | { notYetEarned: File } | { layers: readonly Layer[] };

// `require` returns `any`. These helpers add the type and keep the keys.
const files = <Key extends string>(named: Record<Key, File>) => named;
const numbered = (set: Record<number, File>) => set;

const notYetEarned = (badge: File) => ({ notYetEarned: badge });

const badges = files({
  SIGN_UP_SUCCESS: require("../assets/badge_lift_off.svg"),
  PICTURE_PERFECT: require("../assets/badge_picture.svg"),
  MAKING_AN_INTRODUCTION: require("../assets/badge_introduction.svg"),
  THREE_IS_A_MAGIC_NUMBER: require("../assets/badge_three.svg"),
  HIGH_FIVE: require("../assets/badge_high_five.svg"),
  CLIP_AND_SEND: require("../assets/badge_clip.svg"),
  TIP_TOP_TEN: require("../assets/badge_ten.svg"),
  I_LIKE_IT: require("../assets/badge_like.svg"),
  TREMENDOUS_TWENTY: require("../assets/badge_twenty.svg"),
  MISSION_ACCOMPLISHED: require("../assets/badge_mission.svg"),
});

const still = files({
  // Screen chrome and controls
  MENU: require("../assets/menu.svg"),
  GAMMIFICATION_CERTIFICATE: require("../assets/certificate_button.svg"),
  JOIN_CALL: require("../assets/call_join.svg"),
  CALL_COMPLETED: require("../assets/call_completed.svg"),
  MISSED_CALL: require("../assets/call_missed.svg"),
  CROSS_ICON: require("../assets/cross.svg"),
  CROSS: require("../assets/cross.svg"),
  UPLOAD_FILE: require("../assets/attach.svg"),
  UPLOAD_ICON: require("../assets/file.svg"),
  DOWNLOAD_ICON: require("../assets/download.svg"),
  CHAT_ICON: require("../assets/notice_chat.svg"),
  PROFILE_PICTURE_ICON: require("../assets/notice_person.svg"),
  ORVELL_KNOWLEDGE: require("../assets/knowledge.svg"),
  PLAY_ICON: require("../assets/card_play.svg"),
  TRENDING_ICON: require("../assets/card_trending.svg"),
  ASK_ICON: require("../assets/card_ask.svg"),
  UPCOMING_ICON: require("../assets/card_upcoming.svg"),
  SUBMIT_ICON: require("../assets/card_submit.svg"),
  POST_ICON: require("../assets/post.svg"),
  ASK_MENTOR_TRANSPARENT_ICON: require("../assets/ask_mentor.svg"),
  HOME_INACTIVE: require("../assets/home.svg"),
  HOME_ACTIVE: require("../assets/home_active.svg"),
  SETTING_INACTIVE: require("../assets/settings.svg"),
  SETTING_ACTIVE: require("../assets/settings_active.svg"),
  LOGOUT: require("../assets/log_out.svg"),
  PROJECT_SWITCHER: require("../assets/switch_project.svg"),

  // Placeholders
  ANONYMOUS_USER: require("../assets/anonymous.svg"),
  NO_EXPERT: require("../assets/no_expert.svg"),
  NO_IMAGE: require("../assets/no_image.svg"),
  NO_IMAGE_AVAILABLE: require("../assets/no_image.svg"),
  NO_RESULT_FOUND: require("../assets/no_result.svg"),
  NO_INTERNET_CONNECTION_IMAGE: require("../assets/offline.svg"),

  // Logos
  LOGO: require("../assets/logo.svg"),
  TAVORALOGO: require("../assets/logo.svg"),
  FOOTER_LOGO: require("../assets/logo_with_name.svg"),
  TAVORA_BOT_CIRCLE: require("../assets/buddy.svg"),
  TAVORA_BOT_CIRCLE_TRANSPARENT: require("../assets/buddy_plain.svg"),
  PARTNER_LOGO: require("../assets/partner.svg"),

  // Pictures of single screens
  HOMESCREEN_IMG: require("../assets/welcome.svg"),
  LANDING_PAGE_DEFAULT: require("../assets/welcome.svg"),
  ACCESS_CODE_IMG: require("../assets/access_code.svg"),
  SUBMIT_ARTICLE: require("../assets/submit_article.svg"),
  MMT: require("../assets/matching.svg"),
  ExitSurveyIcon: require("../assets/exit_survey.svg"),
  COMPELTE: require("../assets/proposed_mentors.svg"),
  CONFIRM: require("../assets/confirm.svg"),
  BOY4: require("../assets/face_rhys.svg"),
  BOY_4: require("../assets/face_rhys.svg"),
  BOY5: require("../assets/face_dev.svg"),
  GIRL1: require("../assets/face_amina.svg"),
  GIRL2: require("../assets/face_seren.svg"),
  GIRL3: require("../assets/face_joy.svg"),
  MENTOR: require("../assets/face_gwen.svg"),
  MENTEE: require("../assets/face_amina.svg"),
  MENTOR_MY_DASHBOARD: require("../assets/mentor_dashboard.svg"),
  MESSAGE_SENT: require("../assets/message_sent.svg"),
  BOX_SURPICE: require("../assets/surprise.svg"),
  BOX_SURPICE_NEW: require("../assets/surprise.svg"),
  GOALS_POP_UP_MAIN: require("../assets/goal.svg"),
  PROFILE_BUILDER_STARS: require("../assets/results_stars.svg"),
  JOURNEY: require("../assets/intro_support.svg"),
  OFF_BOARDING_SCREEN_ONE: require("../assets/road_one_week.svg"),
  OFF_BOARDING_SCREEN_TWO_WEEK: require("../assets/road_two_weeks.svg"),
  OFF_BOARDING_SCREEN_MENTOR: require("../assets/road_mentor.svg"),

  // Backgrounds and overlays
  BACKGROUND: require("../assets/diamonds_tinted.svg"),
  DIAMOND_BG: require("../assets/diamonds_tinted.svg"),
  DIAMOND_BG2: require("../assets/diamonds_white.svg"),
  WHITE_DIAMOND_IMAGE: require("../assets/diamonds_white.svg"),
  EXPERT_BG: require("../assets/expert_ground.svg"),
  EARNED_BADGE_BG: require("../assets/earned_badge_ground.svg"),

  // Achievements
  MESSAGE_STREAK: require("../assets/message_streak.svg"),
  CONGRATS: require("../assets/congratulations.svg"),
  CERTIFICATE: require("../assets/certificate.svg"),
  CRACKER: require("../assets/party.svg"),
  FIRST: require("../assets/medal_first.svg"),
  SECOND: require("../assets/medal_second.svg"),
  THIRD: require("../assets/medal_third.svg"),
});

const moving = {
  TROPHY: {
    layers: [
      { file: require("../assets/trophy_rays.svg"), motion: "turn" },
      { file: require("../assets/trophy_cup.svg"), motion: "jump" },
      { file: require("../assets/trophy_stars.svg"), motion: "twinkle" },
    ],
  },
  RIBBION: {
    layers: [
      { file: require("../assets/ribbon_confetti.svg"), motion: "fall" },
      { file: require("../assets/ribbons.svg"), motion: "sway" },
    ],
  },
  STARS_FALLING: {
    layers: [
      { file: require("../assets/stars_far.svg"), motion: "drift" },
      { file: require("../assets/stars_near.svg"), motion: "fall" },
    ],
  },
} satisfies Record<string, AnyPicture>;

/** The bundled pictures. `tools/drawings` generates the files. */
const Images = {
  ...still,
  ...badges,
  SIGN_UP_SUCCESS_FOR_AVAILABLE_BADGE: notYetEarned(badges.SIGN_UP_SUCCESS),
  PICTURE_PERFECT_FOR_AVAILABLE_BADGE: notYetEarned(badges.PICTURE_PERFECT),
  MAKING_AN_INTRODUCTION_FOR_AVAILABLE_BADGE: notYetEarned(badges.MAKING_AN_INTRODUCTION),
  THREE_IS_A_MAGIC_NUMBER_FOR_AVAILABLE_BADGE: notYetEarned(badges.THREE_IS_A_MAGIC_NUMBER),
  HIGH_FIVE_FOR_AVAILABLE_BADGE: notYetEarned(badges.HIGH_FIVE),
  CLIP_AND_SEND_FOR_AVAILABLE_BADGE: notYetEarned(badges.CLIP_AND_SEND),
  TIP_TOP_TEN_FOR_AVAILABLE_BADGE: notYetEarned(badges.TIP_TOP_TEN),
  I_LIKE_IT_FOR_AVAILABLE_BADGE: notYetEarned(badges.I_LIKE_IT),
  TREMENDOUS_TWENTY_FOR_AVAILABLE_BADGE: notYetEarned(badges.TREMENDOUS_TWENTY),
  MISSION_ACCOMPLISHED_FOR_AVAILABLE_BADGE: notYetEarned(badges.MISSION_ACCOMPLISHED),
  ...moving,

  introSlideImages: numbered({
    1: require("../assets/intro_welcome.svg"),
    2: require("../assets/intro_profile.svg"),
    3: require("../assets/intro_match.svg"),
    4: require("../assets/intro_support.svg"),
    5: require("../assets/intro_progress.svg"),
    6: require("../assets/intro_celebrate.svg"),
  }),
  dashboardIntroSlideImages: numbered({
    1: require("../assets/dashboard_relax.svg"),
    2: require("../assets/dashboard_next_steps.svg"),
    3: require("../assets/dashboard_streak.svg"),
    4: require("../assets/dashboard_rewards.svg"),
  }),
  top_tipImages: numbered({
    1: require("../assets/tip_idea.svg"),
    2: require("../assets/tip_talk.svg"),
    3: require("../assets/tip_plan.svg"),
    4: require("../assets/tip_direction.svg"),
    5: require("../assets/tip_goal.svg"),
    6: require("../assets/tip_grow.svg"),
    7: require("../assets/tip_read.svg"),
    8: require("../assets/tip_solve.svg"),
    9: require("../assets/tip_pause.svg"),
    10: require("../assets/tip_note.svg"),
  }),
  offBoardingScreen: numbered({
    1: require("../assets/road_two_weeks.svg"),
    2: require("../assets/leaving.svg"),
    3: require("../assets/leaving.svg"),
    4: require("../assets/goodbye.svg"),
  }),
  offBoardingScreenRecap: numbered({
    1: require("../assets/recap_ground.svg"),
    2: require("../assets/results_ground.svg"),
  }),
  programmeGoalsTestIcos: numbered({
    1: require("../assets/goal_self_awareness.svg"),
    2: require("../assets/goal_pathways.svg"),
    3: require("../assets/goal_career.svg"),
  }),
  trackCard: numbered({
    1: require("../assets/track_progress.svg"),
    2: require("../assets/track_goal.svg"),
  }),
  socialIcons: files({
    mail: require("../assets/social_mail.svg"),
    photos: require("../assets/social_photos.svg"),
    share: require("../assets/social_share.svg"),
  }),
};

export type ImageKey = keyof typeof Images;

export default Images;
