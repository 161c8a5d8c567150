/*
 * Fills the community of two projects with topics, threads and posts. Both projects get the same
 * set, and the author, the age, the likes and the number of posts follow from a thread's place in
 * the list. Projects and people are looked up by name, so they must have been added before.
 */
import type { Records } from "../records.ts";
import type { Post } from "../resources/community/posts.ts";
import { minutesAgo } from "./dates.ts";
import { picture } from "./files.ts";
import { personNamed, projectNamed } from "./people.ts";

const topicNames = [
  ...[
    "Getting started",
    "Exams",
    "Part-time jobs",
    "University",
    "Apprenticeships",
    "Money",
    "Health",
    "Sport",
  ],
  ...[
    "Music",
    "Books",
    "Food",
    "Travel",
    "Languages",
    "Volunteering",
    "Friendship",
    "Technology",
    "Old news",
  ],
];

/**
 * Fields given in a line replace the defaults of the post, such as `state` or `is_anonymous`.
 */
type Line = Partial<Post> & { content: string };
const LONG = "I tried many ways to revise, and this is the one that stayed with me. ".repeat(5);
const lines: Line[] = [
  { content: "What helped you most?" },
  { content: "A plan on paper, with *breaks* and _rewards_: https://example.org/plan_for_a_week" },
  { content: LONG },
  { content: "My desk today", attachments: [{ ...picture("desk"), attachment_size: "40000" }] },
  { content: "I would rather not say who I am, but thank you all.", is_anonymous: true },
  { content: "This one is still being looked at.", state: "pending" },
];

/**
 * The order matters: the first thread gets all lines, and the place also decides the age and the
 * likes. Threads without `by` are Mia's.
 */
const threads: { name: string; archived?: boolean; empty?: boolean; by?: string }[] = [
  { name: "How do you revise?" },
  { name: "An idea without answers yet", empty: true },
  ...Array.from({ length: 10 }, (_, index) => ({ name: `Question of the week ${index + 1}`, by: "Max" })),
  { name: "Summer plans", archived: true, by: "Mia" },
  { name: "Welcome party", archived: true, by: "Carol" },
];

export function addCommunity(records: Records): void {
  for (const project of ["Lighthouse", "Crossroads"]) {
    const project_id = projectNamed(records, project).id;
    const topics = topicNames.map((name) =>
      records.topics.add({
        project_id,
        name,
        description: `All about ${name}`,
        is_active: name !== "Old news",
      }),
    );
    const [mia, max, carol] = ["Mia", "Max", "Carol"].map((name) => personNamed(records, name).id);
    const people = [mia, max, carol].filter((id) => id !== undefined);
    // `started` is in minutes. With 14 threads, place 0 gives 300, place 1 gives 600 and place 2
    // gives 12 * 600 = 7200, after which the threads get newer again.
    threads.forEach(({ name, archived = false, empty = false, by = "Mia" }, place) => {
      // The first two have the most recent activity.
      const started = place < 2 ? 300 * (place + 1) : (threads.length - place) * 600;
      // The project's name in the slug keeps the same thread apart in the two projects. Each run
      // of other characters becomes one hyphen, so "How do you revise?" in Lighthouse ends as
      // "lighthouse-how-do-you-revise-".
      const thread = records.threads.add({
        project_id,
        user_id: personNamed(records, by).id,
        slug: `${project}-${name}`.toLowerCase().replace(/\W+/g, "-"),
        name,
        description: "Tell us how you do it.",
        created_at: minutesAgo(started),
        is_archived: archived,
        topic_ids: topics.slice(0, 1).map(({ id }) => id),
        liked_by: people.slice(0, place % 3),
        followed_by: people.slice(0, 1),
      });
      const said = empty ? [] : place === 0 ? lines : lines.slice(0, 2);
      // Authors take turns, beginning with Max, as index 0 picks place 1 of the three people.
      // Posts follow at steps of 20 minutes, so the sixth in the first thread is 300 - 100 = 200
      // minutes old.
      said.forEach((line, index) => {
        records.posts.add({
          community_thread_id: thread.id,
          user_id: people[(index + 1) % people.length] ?? 0,
          created_at: minutesAgo(started - index * 20),
          is_anonymous: false,
          state: "approved",
          attachments: [],
          liked_by: people.slice(0, index % 3),
          ...line,
        });
      });
    });
  }
}
