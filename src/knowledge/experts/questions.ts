import { Endpoints } from "../../core/Endpoints";
import { ApiClient, firstTitle, type ListDocument, requestBody } from "../../core/http";
import { remoteList } from "../../core/lists";
import { projectUserId } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { ExpertAnswer } from "../records";

export const getGraduateAnswer = remoteList("GRADUATE_ANSWER", {
  call: (expertId: string) =>
    ApiClient.httpGet<ListDocument<ExpertAnswer>>(
      `${Endpoints.GRADUATES}/${encodeURIComponent(expertId)}/graduate_answers`,
    ),
});

interface Question {
  expertId: string;
  content: string;
}
export const sendGraduateQuestion = remoteAction("SEND_QUESTION_GRADUATE", {
  call: ({ expertId, content }: Question, { getState }) =>
    ApiClient.httpPost<unknown>(
      Endpoints.GRADUATE_QUESTIONS,
      requestBody(Endpoints.GRADUATE_QUESTIONS, {
        content,
        project_user_id: projectUserId(getState()),
        graduate_id: expertId,
      }),
    ),
  message: firstTitle,
});
