/*
 * Serves mentor offers, from listing them to matching a mentee with one. `offerMentor` turns a
 * matching profile into a row of `records.mentorOffers`, and the three routes read that shared
 * collection. The two listing routes only shape rows for the app, while "POST project_matches"
 * looks one up by id, gets the mentor's membership from `mentorOf`, joins both members with
 * `match` and lets `introduce` write the first message. An offer leaves the collection when it
 * turns out to be taken or when the mentor has reached their maximum.
 */
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { blankUser, fullName, joinProject, match, menteesOf } from "../../membership.ts";
import { beginGoals } from "../../programme.ts";
import type { Channel, ProjectUser, Records } from "../../records.ts";
import type { Stage } from "../../stage.ts";
import type { Words } from "../../words.ts";
import { bilingual, hobbies } from "./mentorForm.ts";
import type { MentorProfile } from "./mentorProfiles.ts";

/**
 * Both sides of a compared question have this shape, so mentee and mentor choices can be shown
 * next to each other.
 */
type Labels = { answer_type: "choices"; choices: string[] };

/** A mentor who can be chosen in a project. */
export type MentorOffer = {
  /** Sent back by the app as `mentor_id`. */
  id: number;
  project_id: number;
  /** The mentor's membership. Mentors without an account get one when they are chosen. */
  project_user_id: number | null;
  /** Simulates a race: choosing this mentor fails, as another mentee was faster. */
  is_taken: boolean;
  display_name: string;
  avatar_id: string;
  position: string;
  location: string;
  education: string;
  subject_studied: string[];
  employment_sector: string[];
  interests: string[];
  user_biography: string;
  user_skills: string[];
  user_tasks: string[];
  /**
   * `offerMentor` adds 30 for each shared hobby. "POST matching_users" sorts by this number,
   * highest first.
   */
  match_percentage: number;
  /**
   * One entry per compared question. `offerMentor` fills in a single one, about hobbies.
   */
  data: { question: { title: string; description: string }; answers: { mentee: Labels; mentor: Labels } }[];
};

export const matching: Routes = {
  "GET mentor_filters": (request) => {
    const rows = request.records.mentorOffers.where({ project_id: request.filter("project_id") });
    // `id` is sent twice, as the resource's id and as `mentor_id`, because the app returns the
    // latter when choosing. The single `position` becomes a list with one element in
    // `mentor_type`.
    return paged(request, rows, ({ id, position, display_name, avatar_id, ...offer }) => {
      const { subject_studied, employment_sector, interests, user_biography, user_skills } = offer;
      const about = { subject_studied, employment_sector, interests, user_biography, user_skills };
      return resource("mentor_filters", {
        id,
        mentor_id: id,
        display_name,
        avatar_id,
        mentor_type: [position],
        ...about,
      });
    });
  },

  "POST matching_users": (request) => {
    const { records, attributes } = request;
    // The respondent is found by the id of their form response, not by the signed-in member, and
    // their membership decides which project's offers are listed.
    const respondent = records.projectUsers.first({ mentee_typeform_id: request.text("respondent_id") });
    if (!respondent) return refuse(422, "Mentee response not found");
    const chosen = request.text("mentor_id");
    // An empty `mentor_id` keeps all offers of the project, while a given one narrows the list to
    // that offer. Ids are compared as strings because `chosen` is text.
    const offers = records.mentorOffers
      .where({ project_id: respondent.project_id })
      .filter(({ id }) => !chosen || String(id) === chosen)
      .sort((one, other) => other.match_percentage - one.match_percentage);
    // The attributes that were sent are echoed. `id` follows the spread, so the respondent's
    // membership id wins over an `id` in the request.
    return {
      data: resource("matching_users", {
        ...attributes,
        id: respondent.id,
        potential_matching_users: offers.map(({ id, ...offer }) => ({ ...offer, mentor_id: id })),
      }),
    };
  },

  "POST project_matches": (request) => {
    const { records, projectUser } = request;
    // `mentor_id` is the id of the offer here, not of a user or a membership.
    const offer = records.mentorOffers.first({ id: Number(request.text("mentor_id")) });
    if (offer && offer.project_id !== projectUser.project_id) refuse(403, "Forbidden");
    if (projectUser.state === "matched") refuse(422, "You already have a mentor");
    // An offer marked as taken is removed in the same step that refuses it, so the mentee won't
    // find it in the next list. An unknown id gets the same answer.
    if (!offer || offer.is_taken) {
      if (offer) records.mentorOffers.remove(offer.id);
      return refuse(422, "Match could not be made", "Mentor is currently unavailable");
    }
    // From here on records change, so the checks have to stay above this line. `mentorOf` may
    // create an account and a membership.
    const mentor = mentorOf(request, offer);
    const channel = match(records, projectUser, mentor);
    // A mentor without a stored profile can have one mentee.
    const { maximum_matches = 1 } = records.mentorProfiles.first({ project_user_id: mentor.id }) ?? {};
    // Counted after `match`, so that the new mentee is included. With a maximum of 2, the first
    // match leaves the offer in place and the second removes it.
    if (menteesOf(records, mentor).length >= maximum_matches) records.mentorOffers.remove(offer.id);
    introduce(request.stage, channel, mentor);
    if (request.project.automation_enabled) beginGoals(records, projectUser);
    return { data: resource("project_matches", { id: offer.id, channel_id: channel.id }) };
  },
};

/** The conversation begins with the mentor's introduction. */
function introduce({ records, chat }: Stage, channel: Channel, { user_id }: ProjectUser): void {
  // A message of nothing but whitespace is skipped. Otherwise the text is written as it is,
  // without trimming.
  const { custom_message } = records.users.get(user_id);
  if (custom_message.trim()) chat.write({ channel, user_id, body: custom_message });
}

/** The demonstration quiz always has the same answers. */
const menteesHobbies = hobbies.slice(0, 3);

/**
 * Makes the mentor of an approved profile available. Questions are identified by `ref`, which stays the same when the
 * form is edited.
 */
export function offerMentor(records: Records, profile: MentorProfile): void {
  // Reads a profile whose `answers` follow the form's refs, and replaces the mentor's offer as a
  // whole. Biography, skills and tasks come from the user instead, so those have to be up to date
  // before the call.
  const { project_id, project_user_id } = profile;
  const user = records.users.get(records.projectUsers.get(project_user_id).user_id);
  const answers = profile.answers as ({ field: { ref: string } } & Answer)[];
  // Tolerates empty entries in the list of answers, but an entry that exists needs a `field`.
  const of = (ref: string) => answers.find((answer) => answer?.field.ref === ref);
  // Gives a list for either kind of choice: several labels as they are, a single label "Nurse" as
  // ["Nurse"], and an unanswered question as [].
  const labels = (ref: string) => of(ref)?.choices?.labels ?? [of(ref)?.choice?.label ?? []].flat();
  // Labels of the bilingual form contain "*", as in "label*Chwaraeon*Sport", so the answers
  // themselves tell which form was filled in. Without any interests, the offer counts as English.
  const inBoth = labels("interests").some((label) => label.includes("*"));
  const say = (words: Words) => (inBoth ? bilingual(words) : words[0]);
  // Labels are compared as whole strings, so the mentee's hobbies are first put into the same form
  // as the mentor's. A mentor with Sport, Music and Cooking shares the first two with the quiz's
  // Sport, Music and Reading, which makes 60 percent.
  const common = labels("interests").filter((label) => menteesHobbies.map(say).includes(label));
  // A changed profile replaces the earlier one.
  const earlier = records.mentorOffers.first({ project_user_id });
  if (earlier) records.mentorOffers.remove(earlier.id);
  // The earlier id is passed on, so an app that still shows the old list can choose this mentor.
  // Without an earlier offer the spread adds nothing.
  records.mentorOffers.add({
    ...(earlier && { id: earlier.id }),
    project_id,
    project_user_id,
    is_taken: false,
    display_name: fullName(user),
    avatar_id: user.avatar_id,
    position: labels("position")[0] ?? "",
    location: of("location")?.text ?? "",
    education: of("education")?.text ?? "",
    subject_studied: labels("subjects"),
    employment_sector: labels("sector"),
    interests: labels("interests"),
    user_biography: user.approved_bio,
    user_skills: user.skills,
    user_tasks: user.tasks,
    match_percentage: common.length * 30,
    data: [compared(inBoth, menteesHobbies.map(say), labels("interests"))],
  });
}
/**
 * An answer uses one of these fields, depending on the question: `text` for typed answers,
 * `choice` for one option and `choices` where several are allowed.
 */
type Answer = { text?: string; choice?: { label: string }; choices?: { labels: string[] } };

/** Compares the answers of mentee and mentor to the same question. */
export const compared = (
  inBoth: boolean,
  mentee: string[],
  mentor: string[],
): MentorOffer["data"][number] => ({
  question: inBoth
    ? { title: "Beth rydych chi'n hoffi ei wneud?", description: "What do you like to do?" }
    : { title: "What do you like to do?", description: "" },
  answers: {
    mentee: { answer_type: "choices", choices: mentee },
    mentor: { answer_type: "choices", choices: mentor },
  },
});

/**
 * Returns the membership behind an offer. For a mentor without one, it builds a user from the
 * offer's own fields and joins them to the request's project as a mentor.
 */
function mentorOf({ records, project }: ApiRequest, offer: MentorOffer): ProjectUser {
  if (offer.project_user_id) return records.projectUsers.get(offer.project_user_id);
  // "Ann Lee" becomes "Ann" and "Lee". A single word leaves `last_name` empty.
  const [first_name = "", last_name = ""] = offer.display_name.split(" ");
  const { avatar_id, user_biography: approved_bio } = offer;
  const user = records.users.add({ ...blankUser, first_name, last_name, avatar_id, approved_bio });
  return joinProject(records, user, project, "mentor");
}
