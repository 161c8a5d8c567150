import { ApiClient, requestBody } from "../core/http";
import { remoteList } from "../core/lists";
import type { MessageStreakDocument } from "./records";

interface Mentee {
  project_user_id: string;
  project_id?: number;
}

/** How regularly a mentee writes, as a list of one. */
export const messageStreak = remoteList("MESSAGE_STREAK", {
  async call(mentee: Mentee) {
    const reply = await ApiClient.httpPost<MessageStreakDocument>(
      "message_streaks",
      requestBody("message_streaks", mentee),
    );
    // It is worked out anew each time and need not have an id of its own.
    const record = { ...reply.data.data, type: "message_streaks", id: mentee.project_user_id };
    return { ...reply, data: { data: [record] } };
  },
});
