/*
 * Serves the surveys as web pages and records their effect on the member. A GET request turns a
 * form's questions into HTML; the POST request to the same URL cleans the answers, hands them to
 * the form's `submit` and redirects to a closing page. The query string carries the member and the
 * language through these steps, as there is no session. Without a known member a form can still be
 * viewed, but not submitted.
 */
import { type Context, Hono } from "hono";
import { type Answers, assess, MENTORING_GOAL, type Question, selfAssessment } from "../assessment.ts";
import type { ProjectUser } from "../records.ts";
import type { Stage } from "../stage.ts";
import type { Words } from "../words.ts";
import { escaped, page } from "./page.ts";

/**
 * `submit` changes the member in place and returns nothing; the POST route picks the page that
 * follows.
 */
type Form = {
  title: Words;
  questions: Question[];
  submit: (stage: Stage, member: ProjectUser, answers: Answers) => void;
};

/**
 * The keys are the names in the URL, so renaming one changes the address of its form.
 */
const forms: Record<string, Form> = {
  // The same URL is used for the entry survey and, once that is completed, for the exit survey.
  survey: {
    title: ["How are things going?", "Sut mae pethau'n mynd?"],
    questions: selfAssessment,
    submit: ({ records }, member, answers) => {
      // The first submission completes the entry survey and the second the exit survey. Further
      // ones leave both states as they are.
      if (member.survey_state === "completed") member.exit_survey_state = "completed";
      else member.survey_state = "completed";
      // Mentors, and mentees of projects without automation, stop here: their answers change the
      // survey state and nothing else.
      if (!records.projects.get(member.project_id).automation_enabled || member.role !== "mentee") return;
      // A goal that is already set stays, so a later submission can't replace it. Blank answers
      // are removed before `submit`, so an empty goal field falls back to `MENTORING_GOAL`.
      member.my_mentoring_goal ??= answers.goal ?? MENTORING_GOAL;
      assess(records, member, "entry_self_assessment", answers);
    },
  },
  "mentee-exit": {
    title: ["Looking back", "Edrych yn ôl"],
    questions: [
      ...selfAssessment.slice(0, 1),
      { name: "change", ask: ["What has changed for you?", "Beth sydd wedi newid i ti?"] },
    ],
    submit: ({ records }, member, answers) => {
      member.exit_survey_state = "completed";
      // A member with an approved request leaves the programme with this form.
      const leave = { project_user_id: member.id, moderation_type: "early_release", status: "approved" };
      // Ends this member's time today and leaves the project's own dates alone. A request that is
      // still pending, or of another type, doesn't match.
      if (records.mentorChangeRequests.first(leave)) member.ends_on = records.clock.day();
      assess(records, member, "exit_self_assessment", answers);
    },
  },
  "mentor-exit": {
    title: ["Thank you for being a mentor", "Diolch am fod yn fentor"],
    questions: [
      { name: "well", ask: ["What went well?", "Beth aeth yn dda?"] },
      { name: "better", ask: ["What could we do better?", "Beth allen ni ei wneud yn well?"] },
    ],
    submit: (_stage, member) => {
      member.mentor_survey_state = "completed";
    },
  },
  questionnaire: {
    title: ["Find my mentor", "Dod o hyd i fy mentor"],
    questions: [
      {
        name: "help",
        ask: ["What would you like help with?", "Gyda beth hoffet ti gael help?"],
        choices: [
          ["Choosing a course", "Dewis cwrs"],
          ["Finding work", "Dod o hyd i waith"],
          ["Feeling sure of myself", "Magu hyder"],
        ],
      },
      { name: "enjoy", ask: ["What do you enjoy?", "Beth wyt ti'n ei fwynhau?"] },
    ],
    submit: (_stage, member) => {
      // The "=" has to be percent-encoded in a URL: for member 7 the id is "response7=", and the
      // redirect carries "response7%3D".
      member.mentee_typeform_id = `response${member.id}=`;
      member["is_mentee_response_available?"] = true;
    },
  },
};

/**
 * English comes first and Welsh second, the order in which `say` in `lookOf` takes the pair apart.
 */
const SUBMIT: Words = ["Submit", "Cyflwyno"];
const THANKS: Words = ["Thank you", "Diolch"];
const SENT: Words = ["Your answers have been sent.", "Mae dy atebion wedi cael eu hanfon."];

/** Stands in for the hosted survey forms: one page, then a thank-you page. */
export function formRoutes(stage: Stage): Hono {
  const app = new Hono();

  // This route and the next must stay above "/forms/:name". Hono tries handlers in the order of
  // registration, and the general route would answer both with "not found".
  app.get("/forms/matches", () => page("Thank you", "<p>We are looking for your mentor.</p>"));
  app.get("/forms/thank-you", (context) => {
    const { say, ...look } = lookOf(stage, context);
    return page(say(THANKS), `<p>${say(SENT)}</p>`, look);
  });

  app.get("/forms/:name", (context) => {
    const form = forms[context.req.param("name")];
    if (!form) return context.notFound();
    const { say, ...look } = lookOf(stage, context);
    const fields = form.questions.map((question) => field(question, say));
    // The form has no `action`, so the browser posts to the current URL including its query. That
    // is how `project_user` and the language reach the POST route.
    const content = `<form method="post">${fields.join("")}<button>${say(SUBMIT)}</button></form>`;
    return page(say(form.title), content, look);
  });

  app.post("/forms/:name", async (context) => {
    const name = context.req.param("name");
    const member = memberOf(stage, context);
    const form = forms[name];
    if (!form || !member) return context.notFound();
    const sent = Object.entries(await context.req.parseBody()).map(([key, value]) => [
      key,
      String(value).trim(),
    ]);
    // Drops answers that are empty after trimming: "  " becomes "" and its key disappears, so
    // `submit` can treat a missing key as unanswered.
    form.submit(stage, member, Object.fromEntries(sent.filter(([, value]) => value)));
    // Read after `submit`, because the questionnaire sets this id there.
    const id = encodeURIComponent(member.mentee_typeform_id ?? "");
    // Only the questionnaire passes on a response id. Other forms keep the whole query, so that
    // the thank-you page has the same language and colour.
    const next =
      name === "questionnaire"
        ? `matches?menteeResponseId=${id}`
        : `thank-you${new URL(context.req.url).search}`;
    // Status 303 makes the browser fetch the next page with GET, so reloading it doesn't send the
    // answers again.
    return context.redirect(`/forms/${next}`, 303);
  });

  return app;
}

/**
 * Choices become radio buttons whose value is the translated text, so a Welsh member posts "Dewis
 * cwrs" and not "Choosing a course".
 */
function field({ name, ask, choices }: Question, say: (words: Words) => string): string {
  const question = escaped(say(ask));
  if (!choices)
    return `<label><span class="question">${question}</span><textarea name="${name}"></textarea></label>`;
  const rows = choices.map((words) => {
    const choice = escaped(say(words));
    return `<label class="choice"><input type="radio" name="${name}" value="${choice}">${choice}</label>`;
  });
  return `<fieldset><legend>${question}</legend>${rows.join("")}</fieldset>`;
}

const memberOf = ({ records }: Stage, { req }: Context) =>
  records.projectUsers.find(req.query("project_user"));

/** The language requested by the app, and the project's colour. */
function lookOf(stage: Stage, context: Context) {
  const { projects, partners } = stage.records;
  const member = memberOf(stage, context);
  // Without a member this is undefined, `colour` is left out below, and the default colour of
  // `page` applies.
  const partner = member && partners.get(projects.get(member.project_id).partner_id);
  const { language_preference, language } = context.req.query();
  // A `language_preference` that isn't empty decides alone: "english" together with `language=dy`
  // gives English. The app's code "dy" becomes "cy", the standard code, for the page's `lang`
  // attribute.
  const isWelsh = language_preference ? language_preference === "welsh" : language === "dy";
  const say = ([english, welsh]: Words) => (isWelsh ? welsh : english);
  return { say, language: isWelsh ? "cy" : "en", ...(partner && { colour: partner.primary_color }) } as const;
}
