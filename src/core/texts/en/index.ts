/** Every text of the app in English: one file a feature, and what several share. The Welsh table in `../cy` follows it key by key. */
import { accounts } from "./accounts";
import { achievements } from "./achievements";
import { activities } from "./activities";
import { calls } from "./calls";
import { community } from "./community";
import { goals } from "./goals";
import { knowledge } from "./knowledge";
import { landing } from "./landing";
import { matching } from "./matching";
import { messaging } from "./messaging";
import { profile } from "./profile";
import { shared } from "./shared";
import { shell } from "./shell";

export const en = {
  ...accounts,
  ...messaging,
  ...landing,
  ...matching,
  ...calls,
  ...profile,
  ...activities,
  ...goals,
  ...achievements,
  ...community,
  ...knowledge,
  ...shell,
  ...shared,
};
