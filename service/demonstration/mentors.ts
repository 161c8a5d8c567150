/*
 * Sets up both sides of the matching: the mentors a project offers, and the profiles that mentors
 * have written. Offers need only the project, except Liz's, which is tied to her membership;
 * profiles need a membership for each entry. So projects and people must be there first. In both
 * parts the project's partner decides between one language and two, for the labels of the offers
 * and for the form of the profiles.
 */
import { avatarOf } from "../pictures/avatars.ts";
import type { Records } from "../records.ts";
import { compared } from "../resources/matching/matching.ts";
import {
  BILINGUAL_MENTOR_FORM,
  bilingual,
  hobbies,
  jobs,
  MENTOR_FORM,
  sectors,
  subjects,
} from "../resources/matching/mentorForm.ts";
import { emptyProfile } from "../resources/matching/mentorProfiles.ts";
import type { Words } from "../words.ts";
import { memberNamed, projectNamed } from "./people.ts";

const BIOGRAPHY = "I went to sea, came back and became an engineer. Ask me anything.";

/**
 * The first mentor of Orchard has an account. Vera is always taken: choosing her fails, as if another mentee had been
 * faster.
 */
const offers: [project: string, names: string[]][] = [
  ["Orchard", ["Liz East", "Vera Taken", "Ada Byrne", "Noor Aziz", "Karl Frost", "Joy Ellis"]],
  ["Lighthouse", ["Gareth Wynn", "Vera Taken", "Mair Owen", "Dan Cole"]],
  ["Meadow", ["Owain Rhys", "Vera Taken", "Lowri Bevan"]],
];

export function addMentors(records: Records): void {
  for (const [project, names] of offers) {
    const { id: project_id, partner_id } = projectNamed(records, project);
    const { multilingual_enabled } = records.partners.get(partner_id);
    // Labels are stored as finished text: partners with several languages get the result of
    // bilingual, the others the first entry of the words.
    const say = (words: Words) => (multilingual_enabled ? bilingual(words) : words[0]);
    // The remainder starts the list again when there are more mentors than labels. The list
    // mustn't be empty, or the look-up gives undefined despite the cast.
    const oneOf = (labels: Words[], place: number) => say(labels[place % labels.length] as Words);
    names.forEach((display_name, index) => {
      // Kept in a variable because interests and the comparison in data must name the same hobby.
      const theirs = oneOf(hobbies, index);
      // The percentage falls by 30 with each place, 90, 60, 30, and is held at 0 from the fourth
      // name on, where it would go negative. Vera is second in each project and so has 60. Sectors
      // start two places later than jobs.
      records.mentorOffers.add({
        project_id,
        project_user_id: display_name === "Liz East" ? memberNamed(records, "Liz", "Orchard").id : null,
        is_taken: display_name === "Vera Taken",
        display_name,
        avatar_id: avatarOf(display_name.split(" ")[0] ?? ""),
        position: oneOf(jobs, index),
        location: index % 2 ? "Swansea" : "Bangor",
        education: "Cardiff University",
        subject_studied: [oneOf(subjects, index)],
        employment_sector: [oneOf(sectors, index + 2)],
        interests: [theirs],
        user_biography:
          display_name === "Liz East"
            ? BIOGRAPHY
            : "I changed my mind about my career twice, and I am glad that I did.",
        user_skills: ["Listening", "Planning", "Patience"],
        user_tasks: ["Preparing for interviews", "Building your CV"],
        match_percentage: Math.max(0, 90 - index * 30),
        data: [compared(multilingual_enabled, hobbies.slice(0, 3).map(say), [theirs])],
      });
    });
  }

  // Ray has no profile yet, and Ida hasn't submitted hers.
  for (const [firstName, project] of [
    ["Max", "Lighthouse"],
    ["Max", "Museum"],
    ["Ida", "Lighthouse"],
    ["Liz", "Orchard"],
    ["Jon", "Orchard"],
    ["Hal", "Harvest"],
    ["Pam", "Harvest"],
    ["Gus", "Harvest"],
    ["Huw", "Meadow"],
  ] as const) {
    const { id, project_id, user_id } = memberNamed(records, firstName, project);
    // The language setting belongs to the partner, so the way leads from the project through its
    // partner_id.
    const inBoth = records.partners.get(projectNamed(records, project).partner_id).multilingual_enabled;
    // The blank profile is spread first, so that the fields below replace its values. The first
    // name appears in data and in answers under the same field id, "field-name".
    records.mentorProfiles.add({
      ...emptyProfile,
      project_user_id: id,
      project_id,
      typeform_id: inBoth ? BILINGUAL_MENTOR_FORM : MENTOR_FORM,
      submit_for_review: firstName !== "Ida",
      data: { "field-name": firstName, "field-location": "Cardiff" },
      answers: [
        { field: { id: "field-name", type: "short_text", ref: "name" }, type: "text", text: firstName },
      ],
    });
    // These texts belong to the user, not to the membership. Max has two entries above, so his are
    // written twice with the same values.
    records.users.change(user_id, {
      biography: BIOGRAPHY,
      approved_bio: BIOGRAPHY,
      custom_message: `Hello, I'm ${firstName}! I look forward to getting to know you. What would you like to begin with?`,
      skills: ["Listening", "Planning", "Patience"],
      tasks: ["Preparing for interviews", "Building your CV"],
    });
  }
}
