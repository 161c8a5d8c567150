import Images from "../components/Images";
import type { Resource } from "../core/http";
import { Strings } from "../core/texts";
import type { Badge } from "./records";

/** Pictures and texts by the server's badge ids. */
const BadgeCatalog = {
  "1": ["SIGN_UP_SUCCESS", "LIFT_OFF", "BADGE_1"],
  "2": ["PICTURE_PERFECT", "PICTURE_PERFECT", "BADGE_2"],
  "3": ["MAKING_AN_INTRODUCTION", "ICE_BREAKER", "BADGE_3"],
  "4": ["THREE_IS_A_MAGIC_NUMBER", "MAGIC_NUMBER", "BADGE_4"],
  "5": ["HIGH_FIVE", "HIGH_FIVE", "BADGE_5"],
  "6": ["CLIP_AND_SEND", "CLIP_AND_SEND", "BADGE_7"],
  "7": ["TIP_TOP_TEN", "TOP_TEN", "BADGE_8"],
  "8": ["I_LIKE_IT", "I_LIKE_IT", "BADGE_9"],
  "9": ["TREMENDOUS_TWENTY", "TREMENDOUS_TWENTY", "BADGE_10"],
  "10": ["MISSION_ACCOMPLISHED", "MISSION_ACCOMPLISHED", "BADGE_11"],
} as const;

export const allBadges = Object.keys(BadgeCatalog).length;

/** A badge's picture and texts in the user's language; undefined for an unknown id. */
export function badgeOf(id: string | undefined) {
  if (!id || !Object.hasOwn(BadgeCatalog, id)) return undefined;
  const [picture, name, award] = BadgeCatalog[id as keyof typeof BadgeCatalog];
  const { EARN_MODAL } = Strings.ACHIEVEMENT_SCREEN;
  return {
    picture: Images[picture],
    notYetEarned: Images[`${picture}_FOR_AVAILABLE_BADGE`],
    title: EARN_MODAL[`${name}_BADGE`],
    criterion: EARN_MODAL[`${name}_DESC`],
    award: Strings.MY_BADGES_SCREEN[award],
    reason: Strings.MY_BADGES_SCREEN[`${award}_DESC`],
  };
}

/** Fallback for badges that are newer than this version of the app: the server's title and a default picture. */
export const anyBadge = ({ id, attributes }: Resource<Badge>) =>
  badgeOf(id) ?? {
    picture: Images.EARNED_BADGE_BG,
    notYetEarned: Images.EARNED_BADGE_BG,
    title: attributes?.title || Strings.STREAKS.BADGE,
    criterion: "",
  };
