// All screens and states to take screenshots of, one file for each feature. Each entry has a name, the signed-in user
// and the steps from home.
import { accounts } from "./accounts.ts";
import { achievements } from "./achievements.ts";
import { activities } from "./activities.ts";
import { calls } from "./calls.ts";
import { community } from "./community.ts";
import { goals } from "./goals.ts";
import { kit } from "./kit.ts";
import { knowledge } from "./knowledge.ts";
import { landing } from "./landing.ts";
import { matching } from "./matching.ts";
import { messaging } from "./messaging.ts";
import { profile } from "./profile.ts";
import { shell } from "./shell.ts";
import type { Screen } from "./steps.ts";

export const screens: Record<string, Screen> = {
  ...kit,
  ...accounts,
  ...landing,
  ...shell,
  ...messaging,
  ...calls,
  ...goals,
  ...achievements,
  ...community,
  ...knowledge,
  ...profile,
  ...activities,
  ...matching,
};
