import { Endpoints } from "../core/Endpoints";
import { ApiClient, type ListDocument, requestBody } from "../core/http";
import { newIn, remoteList } from "../core/lists";
import { knownProjectId } from "../core/project";
import { madeOnce, remoteAction, type Tools } from "../core/remote";
import { whyNot } from "./failure";
import type { Topic } from "./records";

const topicsOfProject = async (tools: Tools, query: string) =>
  ApiClient.httpGet<ListDocument<Topic>>(
    `${Endpoints.TOPICS}?filter[project_id]=${encodeURIComponent(await knownProjectId(tools))}&${query}`,
  );

export const getTopics = remoteList("GET_TOPICS", {
  call: (_: undefined, { page, ...tools }) => topicsOfProject(tools, page),
  pageSize: 15,
});

/** All active topics, for selection lists. */
export const getAllTopics = remoteList("GET_ALL_TOPICS", {
  call: (_: undefined, tools) => topicsOfProject(tools, "filter[is_active]=true"),
  belongs: ({ is_active }) => is_active !== false,
});

const addTopic = remoteAction("POST_SUBMIT_TOPIC", {
  call: (topic: Required<Pick<Topic, "name" | "description">>) =>
    ApiClient.httpPost<unknown>(Endpoints.TOPICS, requestBody("topics", topic)),
});
export const submitTopic = madeOnce(addTopic, (topic) => newIn("topics", getAllTopics, topic), whyNot);

type TopicChange = Required<Pick<Topic, "name" | "description" | "is_active">> & { id: string };
export const updatedTopic = remoteAction("UPDATE_TOPICS", {
  call: ({ id, ...attributes }: TopicChange) =>
    ApiClient.httpPut<unknown>(
      `${Endpoints.TOPICS}/${encodeURIComponent(id)}`,
      requestBody("topics", attributes, id),
    ),
  members: (_, { id, ...attributes }) => ({ records: [{ type: "topics", id, attributes }] }),
  message: whyNot,
});
