import { ApiClient, requestBody } from "../core/http";
import { remoteList } from "../core/lists";
import type { MessageStreakDocument } from "./records";

interface Mentee {
  project_user_id: string;
  project_id?: number;
}

/** The mentee's message streak, as a list with one record. */
export const messageStreak = remoteList("MESSAGE_STREAK", {
  async call(mentee: Mentee) {
    const reply = await ApiClient.httpQuery<MessageStreakDocument>(
      "message_streaks",
      requestBody("message_streaks", mentee),
    );
    // Calculated for each request, so it may have no id.
    const record = { ...reply.data.data, type: "message_streaks", id: mentee.project_user_id };
    return { ...reply, data: { data: [record] } };
  },
});
