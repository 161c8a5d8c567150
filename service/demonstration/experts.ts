/*
 * Gives four projects a page for asking experts, together with the experts and some of their
 * answers. Each entry of `pages` becomes one page with default texts that the entry may replace,
 * then one row per expert, then an answer where there is one. The projects must exist before, as
 * they are looked up by name.
 */
import { avatarOf } from "../pictures/avatars.ts";
import type { Records } from "../records.ts";
import type { AskGraduate, Graduate } from "../resources/community/experts.ts";
import { projectNamed } from "./people.ts";

type Expert = [name: string, title: string, state: Graduate["state"], answer?: string];

/**
 * The projects differ on purpose in what their pages show: Lighthouse replaces a text, Museum has
 * a holding text and no active expert, and Crossroads and Orchard keep the defaults.
 */
const pages: { project: string; page?: Partial<AskGraduate>; experts: Expert[] }[] = [
  {
    project: "Lighthouse",
    page: {
      replacement_text_enabled: true,
      replacement_text: "Guide",
      next_featured_text: "Next week: a midwife",
    },
    experts: [
      ["Gwen Price", "Marine engineer", "active"],
      ["Alun Bevan", "Chef", "inactive", "Start with washing up, and watch."],
      ["Rosa Diaz", "Lawyer", "inactive", "<p>Read a lot. <b>Ask</b> even more.</p>"],
    ],
  },
  {
    project: "Crossroads",
    experts: [
      ["Omar Haddad", "Nurse", "active"],
      ["Ines Roth", "Paramedic", "inactive", "The nights are long, the thanks are real."],
    ],
  },
  {
    project: "Museum",
    page: {
      holding_text_enabled: true,
      holding_title: "We are taking a break",
      holding_text: "<p>New experts are on their way.</p>",
      holding_image_id: "tavora-assets/upload/picture-break.png",
      holding_question_text: "Whom would you like to ask next?",
    },
    experts: [["Ffion Hale", "Pilot", "inactive"]],
  },
  { project: "Orchard", experts: [["Ken Mori", "Gardener", "inactive"]] },
];

/**
 * The keys must equal the names in `pages` exactly. An expert who isn't found here gets null for
 * both video fields.
 */
const videos: Record<string, Pick<Graduate, "video_url" | "video_type">> = {
  "Gwen Price": { video_url: "https://www.youtube.com/watch?v=aqz-KE-bpKQ", video_type: "youtube" },
  "Alun Bevan": { video_url: "https://vimeo.com/channels/staffpicks/76979871", video_type: "vimeo" },
};

export function addExperts(records: Records): void {
  for (const { project, page, experts } of pages) {
    const project_id = projectNamed(records, project).id;
    // `page` comes last to replace the defaults. Where it is undefined, the spread adds nothing.
    records.askGraduates.add({
      project_id,
      replacement_text_enabled: false,
      replacement_text: "",
      responsible_mail: "experts@example.org",
      holding_text_enabled: false,
      holding_title: "",
      holding_text: "",
      holding_image_id: null,
      holding_question_text: "",
      next_featured_text: "",
      ...page,
    });
    for (const [name, title, state, answer] of experts) {
      // The picture is chosen by first name alone, "Gwen" for "Gwen Price". The row is added
      // before the answer, which needs its id.
      const { id } = records.graduates.add({
        project_id,
        name,
        title,
        description: `<p>${name} tells you how it really is.</p>`,
        image_id: avatarOf(name.split(" ")[0] ?? ""),
        state,
        ...(videos[name] ?? { video_url: null, video_type: null }),
      });
      // Experts without an answer, such as the active ones, get no answer row at all.
      if (answer) {
        records.graduateAnswers.add({
          graduate_id: id,
          title: "How did you begin?",
          body: answer,
          image_id: null,
        });
      }
    }
  }
}
