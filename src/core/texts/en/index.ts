/** All English texts, one file for each feature. The Welsh table in `../cy` must have the same keys. */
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
