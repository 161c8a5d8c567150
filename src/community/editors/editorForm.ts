import type { Fault } from "../../components";
import { emitter } from "../../core/events";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { getThreads, getThreadsForTopic, submitThread, updatedThread } from "../threads";
import { getAllTopics, getTopics, submitTopic, updatedTopic } from "../topics";
import { getTrendingPost } from "../trending";
import type { EditorParams } from "../ways";

export type Use = "addTopic" | "editTopic" | "addThread" | "addThreadToTopic" | "renameThread";

export function useOf({ route, canUpdate }: Partial<EditorParams>): Use {
  if (route === "topics") return canUpdate ? "editTopic" : "addTopic";
  if (route === "threadToTopic") return "addThreadToTopic";
  return canUpdate ? "renameThread" : "addThread";
}

export interface EditorValues {
  topicId: string;
  name: string;
  /** A topic's description, or the first post of a thread. */
  text: string;
  isActive: boolean;
}

type Message = Exclude<keyof typeof Strings.VALIDATION_MESSAGES, "PENDING_MESSAGE_FOOTER">;
type Needed = "topicId" | "name" | "text";

/** Required fields of each form, from top to bottom, with their error messages. */
export const neededFields: Record<Use, Partial<Record<Needed, Message>>> = {
  addTopic: { name: "ENTER_TOPIC_NAME", text: "ENTER_TOPIC_DESCRIPTION" },
  editTopic: { name: "EMPTY_TOPIC_ERROR", text: "DESCRIPTION_ERROR" },
  addThread: { topicId: "EMPTY_TOPIC_ERROR", name: "ENTER_THREAD_NAME", text: "ENTER_THREAD_POST" },
  addThreadToTopic: { name: "ENTER_THREAD_NAME", text: "ENTER_THREAD_POST" },
  renameThread: { name: "ENTER_THREAD_NAME" },
};

/** The first required field that is blank. */
export function faultOf(use: Use, values: EditorValues): Fault<Needed> | undefined {
  const messages = neededFields[use];
  const field = (Object.keys(messages) as Needed[]).find((each) => values[each].trim() === "");
  const message = field && messages[field];
  return message && { field, text: Strings.VALIDATION_MESSAGES[message] };
}

/** Sends the form and returns the success message. Affected lists are reloaded in the background. */
export const save =
  (use: Use, id: string, { topicId, isActive, ...written }: EditorValues): Thunk<Promise<string>> =>
  async (dispatch) => {
    const [name, text] = [written.name.trim(), written.text.trim()];
    const said = Strings.TOAST_MESSAGES;
    switch (use) {
      case "addTopic":
        await dispatch(submitTopic({ name, description: text }));
        dispatch(getTopics());
        dispatch(getAllTopics());
        return said.TOPIC_ADDED_SUCCESSFULLY;
      case "editTopic":
        await dispatch(updatedTopic({ id, name, description: text, is_active: isActive }));
        dispatch(getAllTopics());
        return said.TOPIC_UPDATED_SUCCESSFULLY;
      case "renameThread":
        await dispatch(updatedThread({ id, name }));
        dispatch(getTrendingPost());
        return said.THREAD_UPDATED_SUCCESSFULLY;
      default:
        await dispatch(submitThread({ name, post: { content: text }, topic_ids: [topicId] }));
        dispatch(getThreads());
        if (use === "addThreadToTopic") dispatch(getThreadsForTopic(topicId));
        emitter.emit("threadBegun");
        return said.THREAD_ADDED_SUCCESSFULLY;
    }
  };
