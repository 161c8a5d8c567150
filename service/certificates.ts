/*
 * Builds the certificate for a member of a project in the chosen language. The wording is picked
 * from a table per language and filled in with the project, the role and the person's name.
 * `certificate` then turns these texts and today's date into the returned sheet.
 */
import { fullName } from "./membership.ts";
import { certificate } from "./pictures/certificate.ts";
import type { Sheet } from "./pictures/png.ts";
import type { ProjectUser, Records, User } from "./records.ts";

const roles = {
  en: { mentee: "mentee", mentor: "mentor", coordinator: "coordinator" },
  dy: { mentee: "mentorai", mentor: "mentor", coordinator: "cydlynydd" },
};

const words = {
  en: {
    title: "Certificate",
    to: "This certificate is awarded to",
    "taking part": (project: string, role: string) => `who took part in ${project} as a ${role}`,
    badges: (project: string) => `who has earned all ten badges in ${project}`,
  },
  dy: {
    title: "Tystysgrif",
    to: "Cyflwynir y dystysgrif hon i",
    "taking part": (project: string, role: string) => `a gymerodd ran ym mhrosiect ${project} fel ${role}`,
    badges: (project: string) => `a enillodd y deg bathodyn ym mhrosiect ${project}`,
  },
};

/** The certificate for completing the programme or for earning all badges. */
export function certificateOf(
  { users, projects, clock }: Records,
  { user_id, project_id, role }: ProjectUser,
  reason: "taking part" | "badges",
  language: User["language"],
): Sheet {
  const { display_name, welsh_project_name } = projects.get(project_id);
  // The Welsh name is used just when the language is "dy" and the name isn't empty, otherwise the
  // display name.
  const project = (language === "dy" && welsh_project_name) || display_name;
  // What remains in `reasons` is the functions keyed by the values of `reason`, so a new reason
  // needs an entry in both languages.
  const { title, to, ...reasons } = words[language];
  const date = new Date(clock.time).toLocaleDateString(language === "dy" ? "cy" : "en-GB", {
    dateStyle: "long",
  });
  const name = fullName(users.get(user_id));
  return certificate({ title, to, name, reason: reasons[reason](project, roles[language][role]), date });
}
