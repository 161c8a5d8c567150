/** Every text of the app in English: one file per area. The Welsh table in `../cy` follows it key by key. */
import { accounts } from "./accounts";
import { achievements } from "./achievements";
import { activities } from "./activities";
import { calls } from "./calls";
import { community } from "./community";
import { goals } from "./goals";
import { knowledge } from "./knowledge";
import { landing } from "./landing";
import { matching } from "./matching";
import { messages } from "./messages";
import { messaging } from "./messaging";
import { profile } from "./profile";
import { shell } from "./shell";

export const en = {
  ...accounts,
  ...shell,
  ...landing,
  ...matching,
  ...messaging,
  ...calls,
  ...profile,
  ...activities,
  ...goals,
  ...achievements,
  ...community,
  ...knowledge,
  ...messages,
};
