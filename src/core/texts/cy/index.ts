/** Every text of the app in Welsh. A text taken from `english` has no Welsh wording and is shown in English. */
import { articles } from "./articles";
import { assignments } from "./assignments";
import { badges } from "./badges";
import { chat } from "./chat";
import { forum } from "./forum";
import { home } from "./home";
import { journey } from "./journey";
import { mentorMatch } from "./mentorMatch";
import { messages } from "./messages";
import { myProfile } from "./myProfile";
import { navigation } from "./navigation";
import { notices } from "./notices";
import { signIn } from "./signIn";
import { videoCalls } from "./videoCalls";

export const cy = {
  ...signIn,
  ...navigation,
  ...home,
  ...mentorMatch,
  ...chat,
  ...videoCalls,
  ...myProfile,
  ...assignments,
  ...journey,
  ...badges,
  ...forum,
  ...articles,
  ...messages,
  ...notices,
};
