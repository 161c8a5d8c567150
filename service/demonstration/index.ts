// Demonstration data for development and tests. All dates are relative to today.
import { createRecords, type Records } from "../records.ts";
import { addActivities } from "./activities.ts";
import { addCommunity } from "./community.ts";
import { addConversations } from "./conversations.ts";
import { addEntrances } from "./entrances.ts";
import { addExperts } from "./experts.ts";
import { addKnowledge } from "./knowledge.ts";
import { addLibrary } from "./library.ts";
import { addMentors } from "./mentors.ts";
import { addNotifications } from "./notifications.ts";
import { addPages } from "./pages.ts";
import { addPeople } from "./people.ts";
import { addProgrammes } from "./programmes.ts";
import { addProjects } from "./projects.ts";

export { chapters, DEMONSTRATION_PASSWORD, people } from "./people.ts";

/** `url`: the service's own URL, for links in messages. */
export function demonstrationRecords(url: string): Records {
  const records = createRecords();
  // Projects come first, because addPeople looks up each project by name and throws if it isn't
  // there.
  addProjects(records);
  // Has to run before notifications, library, knowledge, mentors and programmes: they find members
  // through memberNamed, which throws for a person who hasn't joined the project yet.
  addPeople(records);
  addEntrances(records);
  addPages(records);
  addActivities(records);
  addConversations(records, url);
  addNotifications(records);
  addLibrary(records);
  addExperts(records);
  addCommunity(records);
  addKnowledge(records);
  addMentors(records);
  // Reads the exit survey states that addPeople passed in, to decide who also gets a closing
  // self-assessment.
  addProgrammes(records);
  return records;
}
