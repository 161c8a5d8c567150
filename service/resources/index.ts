// Register new resources here. Each family has its own file, in folders by topic.

import { appReleases } from "./accounts/appReleases.ts";
import { confirmations } from "./accounts/confirmations.ts";
import { ethnicities } from "./accounts/ethnicities.ts";
import { passwordResets } from "./accounts/passwordResets.ts";
import { projects } from "./accounts/projects.ts";
import { projectUsers } from "./accounts/projectUsers.ts";
import { registration } from "./accounts/registration.ts";
import { sessions } from "./accounts/sessions.ts";
import { users } from "./accounts/users.ts";
import { articles } from "./community/articles.ts";
import { categories } from "./community/categories.ts";
import { connection } from "./community/connection.ts";
import { experts } from "./community/experts.ts";
import { landingPages } from "./community/landingPages.ts";
import { materials } from "./community/materials.ts";
import { posts } from "./community/posts.ts";
import { threads } from "./community/threads.ts";
import { topics } from "./community/topics.ts";
import { appointments } from "./conversations/appointments.ts";
import { calls } from "./conversations/calls.ts";
import { channels } from "./conversations/channels.ts";
import { notifications } from "./conversations/notifications.ts";
import { offlineMessages } from "./conversations/offlineMessages.ts";
import { matching } from "./matching/matching.ts";
import { mentorChangeRequests } from "./matching/mentorChangeRequests.ts";
import { mentorForm } from "./matching/mentorForm.ts";
import { mentorProfiles } from "./matching/mentorProfiles.ts";
import { activities } from "./programme/activities.ts";
import { assignments } from "./programme/assignments.ts";
import { attemptedQuestions } from "./programme/attemptedQuestions.ts";
import { badges } from "./programme/badges.ts";
import { dashboards } from "./programme/dashboards.ts";
import { goalNotes } from "./programme/goalNotes.ts";
import { goals } from "./programme/goals.ts";
import { results } from "./programme/results.ts";

/**
 * Gathers the route tables in one list for the rest of the service. An import alone adds nothing
 * here: a new family needs its own entry as well. Entries are in alphabetical order regardless of
 * capitals and folders, which is why appointments stands before appReleases, and goalNotes before
 * goals. Each table, such as topics, maps a method and path like "PUT topics/:id" to its handler,
 * so adding a route to an existing family needs no change to this list. When a family is removed,
 * its import and its entry have to go together.
 */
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
