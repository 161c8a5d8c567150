/*
 * Fills the service's records with a long history for the mentor Max: new mentees join his
 * project, are matched with him and exchange messages.
 */
import { personNamed, projectNamed } from "../../service/demonstration/people.ts";
import type { Service } from "../../service/index.ts";
import { blankUser, joinProject, match } from "../../service/membership.ts";

/**
 * Makes 80 × 480 = 38,400 added messages, besides those already in the records.
 */
const [conversations, messagesInEach] = [80, 480];

/** Data of a mentor after two years: 83 conversations with 40,000 messages. */
export function letTwoYearsPass({ records }: Service): void {
  const [max, project] = [personNamed(records, "Max"), projectNamed(records, "Lighthouse")];
  const mentor = records.projectUsers.first({ user_id: max.id, project_id: project.id });
  if (!mentor) throw new Error("Max is no mentor");
  const start = Date.now() - 730 * 86_400_000;
  for (let number = 1; number <= conversations; number++) {
    const mentee = records.users.add({ ...blankUser, first_name: `Mentee ${number}`, last_name: "Moor" });
    const { id: channel_id } = match(records, joinProject(records, mentee, project, "mentee"), mentor);
    // Messages lie 1,000 seconds apart, one conversation after another, so Mentee 80 has the
    // newest. The last one comes 38,879 steps after the start, which is 450 days later and thus
    // about 280 days ago. Max writes those with an even index, the mentee the others.
    for (let index = 0; index < messagesInEach; index++) {
      records.messages.add({
        channel_id,
        user_id: index % 2 ? mentee.id : max.id,
        body: `Message ${index}: we could meet on Thursday after school`,
        inserted_at: new Date(start + (number * messagesInEach + index) * 1_000_000).toISOString(),
        state: "pending",
        reported_user_id: null,
        declined_reason: null,
        automated: false,
        files: [],
      });
    }
  }
}
