/*
 * Fills the partner and project tables with demonstration data. Two lookup tables hold just what
 * differs from the defaults, and `addProjects` merges each entry over a complete record. Partners
 * go in first, because a project finds its partner's id by name in the records. The project table
 * is completed while the module loads, so the function works with the same entries on each call,
 * while the dates are worked out again through `day`.
 */
import type { Partner, Project, Records } from "../records.ts";
import { BILINGUAL_MENTOR_FORM, MENTOR_FORM } from "../resources/matching/mentorForm.ts";
import { day } from "./dates.ts";

/**
 * Keys `partners` and types `Outline.partner`, so a project that names an unlisted partner fails
 * the type check instead of ending up with `partner_id` 0.
 */
type PartnerName = "Bryn Trust" | "Oak Fund";

const partners: Record<PartnerName, Partial<Partner>> = {
  "Bryn Trust": {
    primary_color: "#1f5fa8",
    secondary_color: "#8fc1ee",
    logo_id: "tavora-assets/upload/logo-bryn.png",
    multilingual_enabled: true,
  },
  "Oak Fund": {
    primary_color: "#2e7d4f",
    secondary_color: "#a9d8b8",
    privacy: {
      privacy_check: true,
      privacy_text:
        '<p>By clicking "Create account" you agree that Oak Fund may use your details as its <a href="privacy">privacy notice</a> says.</p>',
    },
  },
};

/**
 * `partner` and `runs` are taken out before the rest is spread into the record. With `runs: [-60,
 * 120]` a project started 60 days ago and ends in 120.
 */
type Outline = Partial<Project> & { partner: PartnerName; runs: [from: number, to: number] };

/** Feature flags that a project doesn't list are off. `runs`: start and end in days from today. */
const projects: Record<string, Outline> = {
  // The default project: all drawer entries, Welsh, and mentees choose their mentor.
  Lighthouse: {
    partner: "Bryn Trust",
    runs: [-60, 120],
    welsh_project_name: "Goleudy",
    current_survey: "entry",
    exit_survey_countdown: 2,
    typeform_enabled: true,
    matching_enabled: true,
    gamification_enabled: true,
    video_call_enabled: true,
    community_enabled: true,
    external_materials_enabled: true,
    activities_enabled: true,
    assignments_enabled: true,
    ask_graduate_enabled: true,
  },
  // Automated: onboarding, entry survey, mentor list, dashboards, goals.
  Orchard: {
    partner: "Oak Fund",
    runs: [-30, 60],
    moderation_type: "partial_redaction",
    current_survey: "entry",
    exit_survey_countdown: 2,
    automation_enabled: true,
    typeform_enabled: true,
    matching_enabled: true,
    video_call_enabled: true,
    zoom_video_call_enabled: true,
    gamification_enabled: true,
    ask_graduate_enabled: true,
    mentoring_aim: "Find out what I want to do after school",
  },
  // Automated and about to end.
  Harvest: {
    partner: "Oak Fund",
    runs: [-80, 10],
    current_survey: "exit",
    exit_survey_countdown: 2,
    automation_enabled: true,
    typeform_enabled: true,
    matching_enabled: true,
    video_call_enabled: true,
    mentoring_aim: "Leave school with a plan",
  },
  // Automated, in both languages.
  Meadow: {
    partner: "Bryn Trust",
    runs: [-40, 80],
    welsh_project_name: "Y Ddôl",
    current_survey: "entry",
    exit_survey_countdown: 2,
    automation_enabled: true,
    typeform_enabled: true,
    matching_enabled: true,
    gamification_enabled: true,
    mentoring_aim: "Feel at home with people I don't know",
  },
  // Mentors are assigned by staff.
  "Waiting Room": {
    partner: "Oak Fund",
    runs: [-30, 90],
    typeform_enabled: true,
    mentor_profile_enabled: true,
  },
  // A connection project: a feed instead of a mentor.
  Crossroads: {
    partner: "Oak Fund",
    runs: [-20, 200],
    moderation_type: "full_redaction",
    is_connection_project: true,
    matching_enabled: true,
    community_enabled: true,
    ask_graduate_enabled: true,
  },
  // Archived.
  Museum: {
    partner: "Bryn Trust",
    runs: [-400, -200],
    is_archived: true,
    matching_enabled: true,
    gamification_enabled: true,
    ask_graduate_enabled: true,
  },
};

/**
 * Gives "Pebble 1" to "Pebble 15", since `index` starts at 0.
 */
export const PEBBLES = Array.from({ length: 15 }, (_, index) => `Pebble ${index + 1}`);
// Runs once at load, after the literal above, so these projects come last when `addProjects` loops
// over the table. They list no flags and therefore keep all the defaults.
for (const name of PEBBLES) projects[name] = { partner: "Oak Fund", runs: [-10, 100] };

export function addProjects(records: Records): void {
  for (const [name, details] of Object.entries(partners)) {
    // `details` is spread last so that it wins over the defaults: Oak Fund keeps `logo_id` null
    // and `multilingual_enabled` false but gets its own colours and privacy text.
    records.partners.add({
      name,
      primary_color: "",
      secondary_color: "",
      logo_id: null,
      multilingual_enabled: false,
      privacy: null,
      ...details,
    });
  }
  for (const [name, { partner, runs, ...details }] of Object.entries(projects)) {
    // The partner decides, not the project: Museum has no Welsh name but gets the bilingual form,
    // because Bryn Trust is multilingual. Oak Fund leaves the flag undefined, which counts as
    // false.
    const form = partners[partner].multilingual_enabled ? BILINGUAL_MENTOR_FORM : MENTOR_FORM;
    // The defaults must stay above `...details`, so that a listed flag replaces its `false`. With
    // the spread at the top, the defaults would overwrite what the outline lists.
    records.projects.add({
      name,
      display_name: name,
      welsh_project_name: "",
      partner_id: records.partners.where({ name: partner })[0]?.id ?? 0,
      starts_on: day(runs[0]),
      ends_on: day(runs[1]),
      is_archived: false,
      is_connection_project: false,
      moderation_type: "default",
      exit_survey_countdown: 0,
      mentor_typeform_link: `https://forms.example/to/${form}`,
      current_survey: null,
      automation_enabled: false,
      typeform_enabled: false,
      matching_enabled: false,
      mentor_profile_enabled: false,
      gamification_enabled: false,
      video_call_enabled: false,
      zoom_video_call_enabled: false,
      community_enabled: false,
      external_materials_enabled: false,
      activities_enabled: false,
      assignments_enabled: false,
      ask_graduate_enabled: false,
      mentoring_aim: "",
      ...details,
    });
  }
}
