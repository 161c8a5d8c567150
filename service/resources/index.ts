// One file for each family of resources; a new one is added to this list.
import { activities } from "./activities.ts";
import { appointments } from "./appointments.ts";
import { appReleases } from "./appReleases.ts";
import { articles } from "./articles.ts";
import { assignments } from "./assignments.ts";
import { attemptedQuestions } from "./attemptedQuestions.ts";
import { badges } from "./badges.ts";
import { calls } from "./calls.ts";
import { categories } from "./categories.ts";
import { channels } from "./channels.ts";
import { confirmations } from "./confirmations.ts";
import { connection } from "./connection.ts";
import { dashboards } from "./dashboards.ts";
import { ethnicities } from "./ethnicities.ts";
import { experts } from "./experts.ts";
import { goalNotes } from "./goalNotes.ts";
import { goals } from "./goals.ts";
import { landingPages } from "./landingPages.ts";
import { matching } from "./matching.ts";
import { materials } from "./materials.ts";
import { mentorChangeRequests } from "./mentorChangeRequests.ts";
import { mentorForm } from "./mentorForm.ts";
import { mentorProfiles } from "./mentorProfiles.ts";
import { notifications } from "./notifications.ts";
import { offlineMessages } from "./offlineMessages.ts";
import { passwordResets, signInLinks } from "./passwordResets.ts";
import { posts } from "./posts.ts";
import { projects } from "./projects.ts";
import { projectUsers } from "./projectUsers.ts";
import { registration } from "./registration.ts";
import { results } from "./results.ts";
import { sessions } from "./sessions.ts";
import { threads } from "./threads.ts";
import { topics } from "./topics.ts";
import { users } from "./users.ts";

export const families = [
  activities,
  appointments,
  appReleases,
  articles,
  assignments,
  attemptedQuestions,
  badges,
  calls,
  categories,
  channels,
  confirmations,
  connection,
  dashboards,
  ethnicities,
  experts,
  goalNotes,
  goals,
  landingPages,
  matching,
  materials,
  mentorChangeRequests,
  mentorForm,
  mentorProfiles,
  notifications,
  offlineMessages,
  passwordResets,
  signInLinks,
  posts,
  projects,
  projectUsers,
  registration,
  results,
  sessions,
  threads,
  topics,
  users,
];
