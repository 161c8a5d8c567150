import Images from "../components/Images";
import { Strings } from "../core/texts";

const rows = {
  "1": ["SIGN_UP_SUCCESS", "LIFT_OFF_BADGE", "BADGE_1"],
  "2": ["PICTURE_PERFECT", "PICTURE_PERFECT_BADGE", "BADGE_2"],
  "3": ["MAKING_AN_INTRODUCTION", "ICE_BREAKER_BADGE", "BADGE_3"],
  "4": ["THREE_IS_A_MAGIC_NUMBER", "MAGIC_NUMBER_BADGE", "BADGE_4"],
  "5": ["HIGH_FIVE", "HIGH_FIVE_BADGE", "BADGE_5"],
  "6": ["CLIP_AND_SEND", "CLIP_AND_SEND_BADGE", "BADGE_7"],
  "7": ["TIP_TOP_TEN", "TOP_TEN_BADGE", "BADGE_8"],
  "8": ["I_LIKE_IT", "I_LIKE_IT_BADGE", "BADGE_9"],
  "9": ["TREMENDOUS_TWENTY", "TREMENDOUS_TWENTY_BADGE", "BADGE_10"],
  "10": ["MISSION_ACCOMPLISHED", "MISSION_ACCOMPLISHED_BADGE", "BADGE_11"],
} as const;

/** Picture and words of a badge, in the user's language; nothing for an id that the app doesn't know. */
export function badgeOf(id: string) {
  if (!Object.hasOwn(rows, id)) return undefined;
  const [picture, title, award] = rows[id as keyof typeof rows];
  return {
    picture: Images[picture],
    title: Strings.ACHIEVEMENT_SCREEN.EARN_MODAL[title],
    award: Strings.MY_BADGES_SCREEN[award],
    reason: Strings.MY_BADGES_SCREEN[`${award}_DESC`],
  };
}
