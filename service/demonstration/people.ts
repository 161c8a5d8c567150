import { MENTORING_GOAL } from "../assessment.ts";
import { blankUser, joinProject, match } from "../membership.ts";
import { avatarOf, NO_AVATAR } from "../pictures/avatars.ts";
import type { ProjectUser, Records, Role, User } from "../records.ts";
import { at, day, minutesAgo } from "./dates.ts";
import { PEBBLES } from "./projects.ts";

/** Everybody signs in with it; a development service has no secrets. */
export const DEMONSTRATION_PASSWORD = "lighthouse";

type Membership = Partial<ProjectUser> & { role: Role };
type Person = {
  /** What one sees after signing in as this person. */
  shows: string;
  user?: Partial<User>;
  /** The project that opens first. */
  opens?: string;
  projects: Record<string, Membership>;
};

const mentee = (details: Partial<ProjectUser> = {}): Membership => ({ role: "mentee", ...details });
const mentor = (details: Partial<ProjectUser> = {}): Membership => ({ role: "mentor", ...details });
const coordinator = (): Membership => ({ role: "coordinator" });

const answered = (id: string) => ({ "is_mentee_response_available?": true, mentee_typeform_id: id });
const newcomer = { automation_intro_slides: true, survey_state: "unstarted" } as const;

/** Sign-in: the first name in lower case, `mia@example.org`. */
export const people: Record<string, Person> = {
  "Mia Field": {
    shows: "a mentee's everyday: chat with every kind of message, badges, activities, many projects",
    user: { phone_number: "07700900123" },
    opens: "Lighthouse",
    projects: {
      Lighthouse: mentee(answered("mia=")),
      Crossroads: mentee(),
      Museum: mentee(),
      ...Object.fromEntries(PEBBLES.map((name) => [name, mentee()])),
    },
  },
  "Ben Hill": {
    shows: "a mentee who must fill in the entry survey first",
    projects: { Lighthouse: mentee({ survey_state: "unstarted", "survey_compulsory?": true }) },
  },
  "Nia Rees": {
    shows: "a Welsh-speaking mentee who can choose a mentor",
    user: { language: "dy" },
    projects: { Lighthouse: mentee(answered("nia=")) },
  },
  "Sam Reed": {
    shows: "a mentee close to the end: exit survey, picture under review, no video calls",
    user: { is_avatar_in_moderation: true, communication_preference: "text" },
    projects: { Lighthouse: mentee({ ends_on: day(10) }) },
  },
  "Finn Dale": {
    shows: "a mentee whose membership is archived",
    projects: { Lighthouse: mentee({ is_archived: true }) },
  },
  "Max Moor": {
    shows: "a mentor of three mentees, with an activity to review",
    opens: "Lighthouse",
    projects: { Lighthouse: mentor(), Crossroads: mentor(), Museum: mentor() },
  },
  "Ida North": {
    shows: "a mentor whose profile is saved but not submitted",
    projects: { Lighthouse: mentor() },
  },
  "Carol Webb": {
    shows: "a coordinator who is also a super admin",
    user: { super_admin: true },
    projects: { Lighthouse: coordinator(), Crossroads: coordinator() },
  },
  "Joy Hart": {
    shows: "a coordinator without further rights",
    projects: { Lighthouse: coordinator() },
  },
  "Amy Wood": {
    shows: "a new mentee: intro slides, then the profile builder",
    projects: { Orchard: mentee(newcomer) },
  },
  "Leo Park": {
    shows: "a mentee with a list of mentors to filter and choose from",
    projects: { Orchard: mentee(answered("leo=")) },
  },
  "Zoe Marsh": {
    shows: "a mentee's dashboard with every card and pop-up",
    user: { avatar_id: NO_AVATAR },
    projects: {
      Orchard: mentee({
        ...answered("zoe="),
        buddy_intro_dashboard: true,
        buddy_intro_personal: true,
        buddy_intro_mentoring: true,
        automation_dashboard_slides: true,
        my_mentoring_goal: MENTORING_GOAL,
      }),
    },
  },
  "Ray West": {
    shows: "a new mentor: intro slides, then the profile",
    projects: { Orchard: mentor(newcomer) },
  },
  "Liz East": {
    shows: "a mentor waiting to be chosen",
    projects: { Orchard: mentor() },
  },
  "Jon South": {
    shows: "a mentor's dashboard",
    projects: { Orchard: mentor() },
  },
  "Cai Price": {
    shows: "a Welsh-speaking mentee with a list of mentors in both languages",
    user: { language: "dy" },
    projects: { Meadow: mentee(answered("cai=")) },
  },
  "Emyr Pugh": {
    shows: "a Welsh-speaking mentor whose profile is still to be written",
    user: { language: "dy" },
    projects: { Meadow: mentor() },
  },
  "Eva Stone": {
    shows: "a mentee at the end of the programme: exit questionnaire, recap, certificate",
    projects: { Harvest: mentee({ ends_on: day(2), my_mentoring_goal: MENTORING_GOAL }) },
  },
  "Tom Brook": {
    shows: "a mentee who has finished everything",
    projects: {
      Harvest: mentee({ ends_on: day(2), exit_survey_state: "completed", my_mentoring_goal: MENTORING_GOAL }),
    },
  },
  "Hal Ash": {
    shows: "a mentor at the end of the programme, questionnaire still to do",
    projects: { Harvest: mentor({ survey_state: "unstarted" }) },
  },
  "Pam Birch": {
    shows: "a mentor's goodbye, with a mentee who ends soon",
    projects: { Harvest: mentor({ mentor_survey_state: "completed", buddy_intro_dashboard: true }) },
  },
  "Gus Vale": {
    shows: "a mentor after the goodbye, with mentees who go on, end soon and have ended",
    projects: { Harvest: mentor({ mentor_survey_state: "completed", view_wrap_up: true }) },
  },
  "Ella Frost": {
    shows: "a mentee with a week to go",
    projects: { Harvest: mentee({ ends_on: day(9), my_mentoring_goal: MENTORING_GOAL }) },
  },
  "Theo Lane": {
    shows: "a mentee in the last days of the programme",
    projects: { Harvest: mentee({ ends_on: day(1), exit_survey_state: "completed" }) },
  },
  "Kit Moss": {
    shows: "a mentee whose programme is over",
    projects: { Harvest: mentee({ ends_on: day(-3), exit_survey_state: "completed", view_wrap_up: true }) },
  },
  "Meg Lowe": {
    shows: "a mentee in a project without a page of its own",
    projects: { "Pebble 1": mentee() },
  },
  "Ivy Ford": {
    shows: "a mentee waiting for staff to find a mentor, account deletion asked for",
    user: { deletion_state: "pending" },
    projects: { "Waiting Room": mentee() },
  },
  "Gwen Vale": {
    shows: "a profile in sections, in both languages; no birth date, no choice of notifications",
    user: { dob: "", notification_type: "", phone_number: "07700900789" },
    projects: { Meadow: mentee({ ...answered("gwen="), my_mentoring_goal: MENTORING_GOAL }) },
  },
  "Huw Lloyd": {
    shows: "Gwen's mentor",
    projects: { Meadow: mentor() },
  },
  "Una Grey": { shows: "access lost: signed out at once", projects: {} },
  "Otto Lake": {
    shows: '"Please verify your email"',
    user: { verified_at: null },
    projects: { Lighthouse: mentee() },
  },
};

/** Mentee, mentor, project. */
const pairs = [
  ["Mia", "Max", "Lighthouse"],
  ["Sam", "Max", "Lighthouse"],
  ["Finn", "Max", "Lighthouse"],
  ["Zoe", "Jon", "Orchard"],
  ["Eva", "Hal", "Harvest"],
  ["Tom", "Pam", "Harvest"],
  ["Ella", "Gus", "Harvest"],
  ["Theo", "Gus", "Harvest"],
  ["Kit", "Gus", "Harvest"],
  ["Gwen", "Huw", "Meadow"],
  ["Mia", "Max", "Museum"],
] as const;

export function addPeople(records: Records): void {
  for (const [name, { user: details, projects, opens }] of Object.entries(people)) {
    const user = records.users.add({ ...userNamed(name), ...details });
    records.secrets.add({ id: user.id, password: DEMONSTRATION_PASSWORD, ethnicity_id: 1 });
    for (const [project, { role, ...membership }] of Object.entries(projects)) {
      joinProject(records, user, projectNamed(records, project), role, { ...settled, ...membership });
    }
    if (opens) user.last_accessed_project_id = projectNamed(records, opens).id;
  }
  for (const [one, other, project] of pairs) {
    match(records, memberNamed(records, one, project), memberNamed(records, other, project));
  }
}

/** A member who has seen the introductions and has done the entry survey. */
const settled: Partial<ProjectUser> = {
  created_at: at(-40, "09:00"),
  survey_state: "completed",
  typeform_submitted: true,
  automation_intro_slides: false,
  automation_dashboard_slides: false,
  buddy_intro_dashboard: false,
  buddy_intro_personal: false,
  buddy_intro_mentoring: false,
  last_active_at: minutesAgo(90),
};

function userNamed(name: string): Omit<User, "id"> {
  const [first_name = "", last_name = ""] = name.split(" ");
  return {
    ...blankUser,
    first_name,
    last_name,
    email: `${first_name.toLowerCase()}@example.org`,
    verified_at: at(-40, "09:00"),
    postcode: "CF10 1EP",
    dob: "2007-04-12",
    gender: "prefer not to say",
    avatar_id: avatarOf(first_name),
  };
}

function named<Found>(name: string, found: Found | undefined): Found {
  if (!found) throw new Error(`The service knows no ${name}`);
  return found;
}

export const projectNamed = (records: Records, name: string) => named(name, records.projects.first({ name }));

export const personNamed = (records: Records, firstName: string) =>
  named(
    firstName,
    records.users.all.find(({ first_name }) => first_name.toLowerCase() === firstName.toLowerCase()),
  );

export const memberNamed = (records: Records, firstName: string, project: string) =>
  named(
    `${firstName} in ${project}`,
    records.projectUsers.first({
      user_id: personNamed(records, firstName).id,
      project_id: projectNamed(records, project).id,
    }),
  );
