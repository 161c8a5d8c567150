// People, projects and everything around them, for demonstrations and tests. All dates are relative to today.
import { createRecords, type Records } from "../records.ts";
import { addActivities } from "./activities.ts";
import { addConversations } from "./conversations.ts";
import { addPages } from "./pages.ts";
import { addPeople } from "./people.ts";
import { addProjects } from "./projects.ts";

export { DEMONSTRATION_PASSWORD, people } from "./people.ts";

export function demonstrationRecords(): Records {
  const records = createRecords();
  addProjects(records);
  addPeople(records);
  addPages(records);
  addActivities(records);
  addConversations(records);
  return records;
}
