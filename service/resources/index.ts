// One file for each family of resources; a new one is added to this list.
import { activities } from "./activities.ts";
import { appReleases } from "./appReleases.ts";
import { attemptedQuestions } from "./attemptedQuestions.ts";
import { channels } from "./channels.ts";
import { ethnicities } from "./ethnicities.ts";
import { experts } from "./experts.ts";
import { landingPages } from "./landingPages.ts";
import { projects } from "./projects.ts";
import { projectUsers } from "./projectUsers.ts";
import { sessions } from "./sessions.ts";
import { users } from "./users.ts";

export const families = [
  activities,
  appReleases,
  attemptedQuestions,
  channels,
  ethnicities,
  experts,
  landingPages,
  projects,
  projectUsers,
  sessions,
  users,
];
