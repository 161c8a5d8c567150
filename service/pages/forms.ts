import { type Context, Hono } from "hono";
import { assess, MENTORING_GOAL } from "../assessment.ts";
import type { ProjectUser } from "../records.ts";
import type { Stage } from "../stage.ts";
import { escaped, page } from "./page.ts";

type Words = { title: string; questions: string[] };
type Form = Words & { welsh?: Words; submit: (stage: Stage, member: ProjectUser) => void };

const forms: Record<string, Form> = {
  // The same link serves a project's entry survey and, once that is done, its exit survey.
  survey: {
    title: "How are things going?",
    questions: ["How do you feel about your future?", "What would you like to get out of mentoring?"],
    welsh: {
      title: "Sut mae pethau'n mynd?",
      questions: ["Sut wyt ti'n teimlo am dy ddyfodol?", "Beth hoffet ti ei gael o fentora?"],
    },
    submit: ({ records }, member) => {
      if (member.survey_state === "completed") member.exit_survey_state = "completed";
      else member.survey_state = "completed";
      if (!records.projects.get(member.project_id).automation_enabled || member.role !== "mentee") return;
      member.my_mentoring_goal ??= MENTORING_GOAL;
      assess(records, member, "entry_self_assessment");
    },
  },
  "mentee-exit": {
    title: "Looking back",
    questions: ["What has changed for you?"],
    submit: ({ records }, member) => {
      member.exit_survey_state = "completed";
      // Whoever may leave early has left now.
      const leave = { project_user_id: member.id, moderation_type: "early_release", status: "approved" };
      if (records.mentorChangeRequests.first(leave)) member.ends_on = records.clock.day();
      assess(records, member, "exit_self_assessment");
    },
  },
  "mentor-exit": {
    title: "Thank you for being a mentor",
    questions: ["What went well?"],
    submit: (_stage, member) => {
      member.mentor_survey_state = "completed";
    },
  },
  questionnaire: {
    title: "Find my mentor",
    questions: ["What would you like help with?", "What do you enjoy?"],
    submit: (_stage, member) => {
      member.mentee_typeform_id = `response${member.id}=`;
      member["is_mentee_response_available?"] = true;
    },
  },
};

/** Surveys and questionnaires as a form service hosts them: one page, then another that says thank you. */
export function formRoutes(stage: Stage): Hono {
  const app = new Hono();

  app.get("/forms/matches", () => page("Thank you", "<p>We are looking for your mentor.</p>"));
  app.get("/forms/thank-you", () => page("Thank you", "<p>Your answers have been sent.</p>"));

  app.get("/forms/:name", (context) => {
    const { form } = asked(stage, context);
    if (!form) return context.notFound();
    const isWelsh = context.req.query("language_preference") === "welsh";
    const { title, questions } = (isWelsh && form.welsh) || form;
    const fields = questions.map(
      (question) => `<label>${escaped(question)}<br><textarea></textarea></label>`,
    );
    return page(title, `<form method="post">${fields.join("")}<button>Submit</button></form>`);
  });

  app.post("/forms/:name", (context) => {
    const { form, member } = asked(stage, context);
    if (!form || !member) return context.notFound();
    form.submit(stage, member);
    const id = member.mentee_typeform_id ?? "";
    const next =
      context.req.param("name") === "questionnaire"
        ? `matches?menteeResponseId=${encodeURIComponent(id)}`
        : "thank-you";
    return context.redirect(`/forms/${next}`, 303);
  });

  return app;
}

const asked = ({ records }: Stage, { req }: Context) => ({
  form: forms[req.param("name") ?? ""],
  member: records.projectUsers.find(req.query("project_user")),
});
