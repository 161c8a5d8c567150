/*
 * Takes in messages that were written while the app was offline and posts them to their channels.
 * Each group is checked for membership, then its texts are written in the order sent.
 */
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { Routes } from "../../api/routes.ts";

type Queued = { body: string; inserted_at: string; sequence_id?: number };
type Group = { channel_id: number; channel_messages: Queued[] };

/** Deduplicates texts of an outbox, which is sent again if the response was lost. */
export type OutboxEntry = { id: number; key: string };

export const offlineMessages: Routes = {
  "POST offline_messages": (request) => {
    const { records, stage, user } = request;
    const groups = (request.attributes.messages ?? []) as Group[];
    for (const { channel_id, channel_messages } of groups) {
      const member = records.channelUsers.first({ channel_id, user_id: user.id });
      // Ends the whole request, but groups handled earlier have already been written.
      if (!member) return refuse(403, "Forbidden");
      const channel = records.channels.get(channel_id);
      for (const { body, inserted_at, sequence_id } of channel_messages) {
        // Serialising the parts as an array keeps them distinct, where simple joining could make
        // different messages look alike. A missing sequence_id becomes null in the key.
        const key = JSON.stringify([channel_id, user.id, inserted_at, sequence_id, body]);
        // The stage's switch decides whether repeats are skipped. The key is recorded either way.
        if (stage.filterRepeatedOutboxes && records.outboxEntries.first({ key })) continue;
        records.outboxEntries.add({ key });
        stage.chat.write({ channel, user_id: user.id, body });
      }
    }
    return { data: resource("offine_messages", { id: user.id }) };
  },
};
