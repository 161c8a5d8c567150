/*
 * Serves a project's experts with the answers they have given, and stores questions put to them.
 * The settings and the experts are separate tables joined by project_id, and the settings request
 * brings the experts along, so one call can fill the page. Answers are fetched per expert.
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";

/** A project's settings for its page of experts. */
export type AskGraduate = {
  id: number;
  project_id: number;
  replacement_text_enabled: boolean;
  replacement_text: string;
  responsible_mail: string;
  holding_text_enabled: boolean;
  holding_title: string;
  holding_text: string;
  holding_image_id: string | null;
  holding_question_text: string;
  next_featured_text: string;
};

export type Graduate = {
  id: number;
  project_id: number;
  name: string;
  title: string;
  description: string;
  image_id: string;
  state: "active" | "inactive";
  video_url: string | null;
  video_type: "youtube" | "vimeo" | null;
};

export type GraduateAnswer = {
  id: number;
  graduate_id: number;
  title: string;
  body: string;
  image_id: string | null;
};

/**
 * The asker is recorded by membership, through project_user_id, and not by user id.
 */
export type GraduateQuestion = { id: number; graduate_id: number; project_user_id: number; content: string };

const graduateResource = (row: Graduate) => resource("graduates", row);

export const experts: Routes = {
  "GET ask_graduates": (request) => {
    const project_id = request.filter("project_id");
    const { askGraduates, graduates } = request.records;
    const toResource = (row: AskGraduate) => resource("ask_graduates", row);
    // The last callback ignores the page it is given and uses the filter's project again. Inactive
    // experts are included too, with their state, as nothing here filters on it.
    return paged(request, askGraduates.where({ project_id }), toResource, () =>
      graduates.where({ project_id }).map(graduateResource),
    );
  },

  "GET graduates/:id/graduate_answers": (request) =>
    paged(request, request.records.graduateAnswers.where({ graduate_id: request.param() }), (row) =>
      resource("graduate_answers", row),
    ),

  "POST graduate_questions": (request) => {
    // Both ids are read as numbers, in line with the numeric ids of the type.
    const question = request.records.graduateQuestions.add({
      graduate_id: request.number("graduate_id"),
      project_user_id: request.number("project_user_id"),
      content: request.text("content"),
    });
    return { data: resource("graduate_questions", question) };
  },
};
