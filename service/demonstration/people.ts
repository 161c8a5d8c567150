/*
 * Describes the demonstration users and turns them into records. The chapters say who exists and
 * in which projects; addPeople stores each user with a password and memberships, then matches the
 * pairs. Each membership starts from the settled state, and the chapters state only what differs
 * from it. The look-ups at the end serve the other demonstration data too, and throw on an unknown
 * name. First names have to be unique, because emails and look-ups rest on them alone.
 */
import { blankUser, joinProject, match } from "../membership.ts";
import { avatarOf, NO_AVATAR } from "../pictures/avatars.ts";
import type { ProjectUser, Records, Role, User } from "../records.ts";
import { at, day, minutesAgo } from "./dates.ts";
import { PEBBLES } from "./projects.ts";

/** The password of all demonstration users. Safe to publish, as this service is never deployed. */
export const DEMONSTRATION_PASSWORD = "lighthouse";

/**
 * Only the role is required. Fields left out here come from `settled` when the person joins.
 */
type Membership = Partial<ProjectUser> & { role: Role };
type Person = {
  /** What this person sees after signing in. */
  shows: string;
  /**
   * Replaces single values of userNamed, such as the avatar or the birth date.
   */
  user?: Partial<User>;
  /** The project that opens first. */
  opens?: string;
  /**
   * Keys are project names and must match existing projects, or addPeople throws. An empty object
   * makes a user without any membership, like Una.
   */
  projects: Record<string, Membership>;
};

/**
 * Adds nothing to the settled state, so a plain mentee() has completed the entry survey and seen
 * the slides.
 */
const mentee = (details: Partial<ProjectUser> = {}): Membership => ({ role: "mentee", ...details });
/** Mentors only have a survey at the end. */
const mentor = (details: Partial<ProjectUser> = {}): Membership => ({
  role: "mentor",
  survey_state: "unstarted",
  ...details,
});
/**
 * Takes no details, so coordinators have the settled state unchanged.
 */
const coordinator = (): Membership => ({ role: "coordinator" });

/**
 * Sets the flag and the id together, so that a mentee marked as having a response also has the id
 * that goes with it.
 */
const answered = (id: string) => ({ "is_mentee_response_available?": true, mentee_typeform_id: id });
/**
 * Undoes two values of `settled`, which would otherwise hide the intro slides and count the survey
 * as completed.
 */
const newcomer = { automation_intro_slides: true, survey_state: "unstarted" } as const;

/** `mia@example.org` for "Mia Field". */
export const emailOf = (name: string) => `${name.split(" ")[0]?.toLowerCase()}@example.org`;

/** Grouped by the stages of a mentorship, in order. */
export const chapters: Record<string, Record<string, Person>> = {
  "An automated programme from beginning to end, mentee and mentor in turn": {
    "Amy Wood": {
      shows: "a new mentee: intro slides, the profile builder, then the choice of a mentor",
      projects: { Orchard: mentee(newcomer) },
    },
    "Ray West": {
      shows: "a new mentor: intro slides, then the profile to write",
      projects: { Orchard: mentor(newcomer) },
    },
    "Leo Park": {
      shows: "a mentee who chooses a mentor from a list to search and filter; Liz is in it",
      projects: { Orchard: mentee(answered("leo=")) },
    },
    "Liz East": {
      shows: "a mentor who waits to be chosen",
      projects: { Orchard: mentor() },
    },
    "Zoe Marsh": {
      shows: "a mentee in her first weeks: goals, check-ins, badges, tips on every page",
      user: { avatar_id: NO_AVATAR },
      projects: {
        Orchard: mentee({
          ...answered("zoe="),
          buddy_intro_dashboard: true,
          buddy_intro_personal: true,
          buddy_intro_mentoring: true,
          automation_dashboard_slides: true,
        }),
      },
    },
    "Jon South": {
      shows: "Zoe's mentor, who sees how she gets on",
      projects: { Orchard: mentor() },
    },
    "Eva Stone": {
      shows:
        "a mentee near the end: exit questionnaire, looking back, goodbye, certificate; she may also leave early",
      projects: { Harvest: mentee({ ends_on: day(2) }) },
    },
    "Hal Ash": {
      shows: "Eva's mentor, with his own questionnaire to do",
      projects: { Harvest: mentor() },
    },
    "Tom Brook": {
      shows: "a mentee with everything done and the certificate on his dashboard",
      projects: {
        Harvest: mentee({
          ends_on: day(2),
          exit_survey_state: "completed",
        }),
      },
    },
    "Pam Birch": {
      shows: "Tom's mentor: thanks, then what he has achieved, and a last message to him",
      projects: { Harvest: mentor({ mentor_survey_state: "completed", buddy_intro_dashboard: true }) },
    },
    "Kit Moss": {
      shows: "a mentee whose programme is over",
      projects: { Harvest: mentee({ ends_on: day(-3), exit_survey_state: "completed", view_wrap_up: true }) },
    },
    "Gus Vale": {
      shows: "Kit's mentor, who has said goodbye to him, and goes on with Ella and Theo",
      projects: { Harvest: mentor({ mentor_survey_state: "completed", view_wrap_up: true }) },
    },
    "Ella Frost": {
      shows: "Gus's mentee with a week to go, who is asked for the exit questionnaire",
      projects: { Harvest: mentee({ ends_on: day(9) }) },
    },
    "Theo Lane": {
      shows: "Gus's mentee in his last days, with everything done",
      projects: { Harvest: mentee({ ends_on: day(1), exit_survey_state: "completed" }) },
    },
  },

  "A programme that people shape themselves": {
    "Ben Hill": {
      shows: "a new mentee: the entry survey comes before everything else",
      projects: { Lighthouse: mentee({ survey_state: "unstarted", "survey_compulsory?": true }) },
    },
    "Ida North": {
      shows: "a new mentor, whose profile is saved but not handed in",
      projects: { Lighthouse: mentor() },
    },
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
    "Max Moor": {
      shows: "the mentor of Mia, Sam and Finn, with an activity of Mia's to review",
      opens: "Lighthouse",
      projects: { Lighthouse: mentor(), Crossroads: mentor(), Museum: mentor() },
    },
    "Sam Reed": {
      shows: "Max's mentee close to the end: exit survey, a picture that staff check, no video calls",
      user: {
        avatar_id: NO_AVATAR,
        pending_avatar_id: avatarOf("Sam"),
        communication_preference: "text",
      },
      projects: { Lighthouse: mentee({ ends_on: day(10) }) },
    },
    "Finn Dale": {
      shows: "Max's mentee of the past: he can still read, but write no more",
      projects: { Lighthouse: mentee({ is_archived: true }) },
    },
    "Carol Webb": {
      shows: "the coordinator, with every right there is",
      user: { super_admin: true },
      projects: { Lighthouse: coordinator(), Crossroads: coordinator() },
    },
    "Joy Hart": {
      shows: "a coordinator without further rights",
      projects: { Lighthouse: coordinator() },
    },
  },

  "In Welsh and English": {
    "Nia Rees": {
      shows: "a mentee who gets mentors proposed",
      user: { language: "dy" },
      projects: { Lighthouse: mentee(answered("nia=")) },
    },
    "Cai Price": {
      shows: "a mentee of an automated programme who chooses from a list",
      user: { language: "dy" },
      projects: { Meadow: mentee(answered("cai=")) },
    },
    "Emyr Pugh": {
      shows: "a mentor whose profile is still to be written",
      user: { language: "dy" },
      projects: { Meadow: mentor() },
    },
    "Gwen Vale": {
      shows: "a mentee with a profile in sections; no birth date, no choice of notifications",
      user: { dob: "", notification_type: "", phone_number: "07700900789" },
      projects: { Meadow: mentee({ ...answered("gwen=") }) },
    },
    "Huw Lloyd": {
      shows: "Gwen's mentor",
      projects: { Meadow: mentor() },
    },
  },

  "Other projects, and doors that stay shut": {
    "Dai Knox": {
      shows: "a member of a connection project: news, events and a forum in place of a mentor",
      projects: { Crossroads: mentee() },
    },
    "Ivy Ford": {
      shows: "a mentee for whom staff look for a mentor; she has asked to delete her account",
      user: { deletion_state: "pending" },
      projects: { "Waiting Room": mentee() },
    },
    "Meg Lowe": {
      shows: "a mentee in a project without a page of its own: a greeting, and sometimes a tip",
      projects: { "Pebble 1": mentee() },
    },
    "Una Grey": { shows: "somebody who has lost access: signed out at once", projects: {} },
    "Otto Lake": {
      shows: 'somebody who hasn\'t confirmed his address: "Please verify your email"',
      user: { verified_at: null },
      projects: { Lighthouse: mentee() },
    },
  },
};

/**
 * Puts the chapters into one object by full name. The same full name in two chapters would leave
 * only the later person. The relative dates inside were worked out when this module was loaded,
 * not when addPeople runs.
 */
export const people: Record<string, Person> = Object.assign({}, ...Object.values(chapters));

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

/**
 * Works in two rounds. All users and memberships come first and the pairs second, since a mentee
 * can be listed before the mentor: Mia comes before Max.
 */
export function addPeople(records: Records): void {
  for (const [name, { user: details, projects, opens }] of Object.entries(people)) {
    // The person's details go last and win over the defaults, so Gwen's empty birth date replaces
    // the usual one.
    const user = records.users.add({ ...userNamed(name), ...details });
    // The password goes into a collection of its own, under the user's id, and not into the user
    // record.
    records.secrets.add({ id: user.id, password: DEMONSTRATION_PASSWORD, ethnicity_id: 1 });
    // The role is taken out because joinProject expects it as a separate argument.
    for (const [project, { role, ...membership }] of Object.entries(projects)) {
      // The order of the spreads matters: `settled` has the survey completed, and Amy's
      // "unstarted" replaces that. The other way round, everybody would look settled.
      joinProject(records, user, projectNamed(records, project), role, { ...settled, ...membership });
    }
    // Comes after the joins, so that the chosen project is the last value written here. It matters
    // for members of several projects: both Mia and Max open in Lighthouse.
    if (opens) user.last_accessed_project_id = projectNamed(records, opens).id;
  }
  for (const [one, other, project] of pairs) {
    // The mentee goes first and the mentor second, in the order of `pairs`. Both must be members
    // of the named project, or memberNamed throws. Mia and Max are matched twice, once in
    // Lighthouse and once in Museum; they share Crossroads too, but no pair is made there.
    match(records, memberNamed(records, one, project), memberNamed(records, other, project));
  }
}

/** A member who has seen the onboarding and completed the entry survey. */
const settled: Partial<ProjectUser> = {
  created_at: at(-40, "09:00"),
  "has_survey?": true,
  survey_state: "completed",
  typeform_submitted: true,
  automation_intro_slides: false,
  automation_dashboard_slides: false,
  buddy_intro_dashboard: false,
  buddy_intro_personal: false,
  buddy_intro_mentoring: false,
  last_active_at: minutesAgo(90),
};

/**
 * The id is left out of the type because it is known only after users.add.
 */
function userNamed(name: string): Omit<User, "id"> {
  // Only the first two words count: a third would be dropped, and a single word leaves the last
  // name empty.
  const [first_name = "", last_name = ""] = name.split(" ");
  return {
    ...blankUser,
    first_name,
    last_name,
    email: emailOf(name),
    verified_at: at(-40, "09:00"),
    postcode: "CF10 1EP",
    dob: "2007-04-12",
    gender: "prefer not to say",
    avatar_id: avatarOf(first_name),
  };
}

/**
 * Turns a failed look-up into an error that tells the name, so that a misspelt person or project
 * stops the set-up at once and doesn't travel on as undefined. The result is then typed as
 * present, and callers need no check.
 */
function named<Found>(name: string, found: Found | undefined): Found {
  if (!found) throw new Error(`The service knows no ${name}`);
  return found;
}

export const projectNamed = (records: Records, name: string) => named(name, records.projects.first({ name }));

/** Ids by the names under which people were looked up. */
const lookedUp = new WeakMap<Records, Map<string, number>>();

/** Finds people by first name, also by the earlier one if they have changed it since the last look-up. */
export function personNamed(records: Records, firstName: string): User {
  // Both sides are put in lower case, so "mia" and "Mia" find the same person and share one
  // remembered id.
  const name = firstName.toLowerCase();
  // Each set of records has its own map, as the same name can have another id in another set. The
  // weak key lets a map go once its records are no longer used.
  const ids = lookedUp.get(records) ?? new Map<string, number>();
  const { users } = records;
  // The current name comes first and the remembered id second. If Mia was looked up once and then
  // calls herself Mira, "Mia" still finds her through the id. If somebody else is called Mia by
  // then, that person is found. A change of name before the first look-up leaves nothing to fall
  // back on.
  const found =
    users.all.find(({ first_name }) => first_name.toLowerCase() === name) ?? users.find(ids.get(name));
  // Throws before anything is remembered, so the map holds only ids of people who were found.
  const person = named(firstName, found);
  // Map.set returns the map itself, so one line remembers the id and stores a newly made map as
  // well.
  lookedUp.set(records, ids.set(name, person.id));
  return person;
}

/**
 * Gives the membership, not the user: its id is what other records call project_user_id, and the
 * person's own id is in user_id. An unknown person or project throws under its own name. If both
 * exist but don't belong together, the error names the two, as in "Una in Orchard".
 */
export const memberNamed = (records: Records, firstName: string, project: string) =>
  named(
    `${firstName} in ${project}`,
    records.projectUsers.first({
      user_id: personNamed(records, firstName).id,
      project_id: projectNamed(records, project).id,
    }),
  );
