/**
 * The palette: warm orange and fresh turquoise on a calm slate.
 * Screens extend some colours with `withAlpha`; write those with six digits.
 */
const Colors = {
  SPINNER_PRIMARY: "#0A9BA1",
  ACTION_BUTTON: "#054B6C",
  PRIMARY: "#054B6C",
  PLACEHOLDER: "#999",
  LOGO: "#F39200",
  FAINT_LOGO: "#DD870D",
  LOGO_DARK: "#444F53",
  ALERT_TEXT: "#B3261E",
  LINK: "#0645AD",
  SEPARATOR_COLOR: "#ccc",
  OVERLAY: "rgba(0, 0, 0, 0.4)",
  DRAWER_OVERLAY: "rgba(0, 0, 0, 0.2)",
  PAGINATION_SPINNER: "#000",
  CHANNEL_SEPARATOR_COLOR: "#dcdcdc",
  HEADER_LEFT_BACK_BUTTON: "#fff",
  QK_BACKGROUND: "#E5E5E5",
  LIKE_STATUS_COLOR: "#00f",
  TITLE_TEXT: "#2F3A40",
  BODER_COLOR: "#0078AF",
  FOOTER_COLOR: "#f00",
  MODERATION_COLOR: "#666",
  IMAGE_BACKGROUND_COLOR: "#E2E7ED",
  THREAD_POST_BACKGROUND_COLOR: "#F7F9FA",
  TEXT_COLOUR: "#434F55",
  SUBTITLE_TEXT: "#5B666C",
  HEADER_COLOUR: "rgba(0,0,0,0.99)",
  WHITE: "#ffffff",
  BLACK: "#434F55",
  CALL_END_BG: "#e28834",
  CALL_JOIN_BG: "#028100",
  CALL_DISABLED_BG: "#E2E7ED",
  GRAY: "#696969",
  LIGHT_GRAY: "#D3D3D3",
  CHECK_ICON_COLOR: "#2E8B3A",
  LIGHT_BLUE: "#4FB0AE",
  DASHBOARD_BTN: "#0FD2D9",
  DASHBOARD_CARDS_BG: "#F1FAFB",
  SLIDER_COLOR: "#0FD2D9",
  DAY_STREAK_FLAG_BG: "#11D2D9",
  DAY_STREAK_MEDAL_BG: "#F29200",
  WEEK_STREAK_FLAG_BG: "#9EA6D1",
  WEEK_STREAK_MEDAL_BG: "#6BD790",
  COMPLETED_TASK_ICON_BG: "#45A834",
  LOCK_TASK_ICON_BG: "#4D5378",
  LOCK_TASK_CARD_BG: "#CBF2F4",
  POP_UP_BUTTON_TEXT: "#08797F",
  PRGOESS_BAR_BG_ONE: "#EBC51A",
  PRGOESS_BAR_BG_TWO: "#3E9806",
  RED: "#D92D20",
  BORDER_COLOR_TF_OPTION: "#B9B4D6",
  TF_OPTION_BG: "#E7E5F0",
  TF_OPTION_TEXT: "#231D61",
  CONTACT_BG: "#0B8F96",
  NOTIFICATIONS_BG: "#D2691E",
  ACCOUNTS_SETTING_BG: "#4D5378",
  BADGES_BG: "#6A5FB8",
  CYAN_BLUE: "#0B7FA8",
  MENTEE_CARD_BG: "#FFF4E3",
  AQUA: "#08797F",
  transparent: "transparent",
} as const;

export default Colors;

/**
 * `alpha` is two hexadecimal digits, so "60" is 96 of 255 (37.6 %).
 * Colours that cannot carry an alpha (names, rgba, eight digits) stay as they are.
 */
export function withAlpha(colour: string, alpha: string): string {
  if (/^#[0-9a-f]{6}$/i.test(colour)) return colour + alpha;
  if (/^#[0-9a-f]{3}$/i.test(colour)) return colour.replace(/[0-9a-f]/gi, "$&$&") + alpha;
  return colour;
}
