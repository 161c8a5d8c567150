import { personNamed } from "./demonstration/people.ts";
import type { Chat } from "./realtime/chat.ts";
import type { Channel, File, Message, Records, User } from "./records.ts";

/** Acts for one person in the chat, as if they sat at another phone. */
export class Actor {
  readonly user: User;
  #records: Records;
  #chat: Chat;

  constructor(records: Records, chat: Chat, firstName: string) {
    this.user = personNamed(records, firstName);
    this.#records = records;
    this.#chat = chat;
  }

  /**
   * Any channel by id, as staff may write everywhere; their own ones also by name: "Mia and Max", "Everybody",
   * "Support". Of channels with the same name, the first.
   */
  channel(idOrName: number | string): Channel {
    if (typeof idOrName === "number") return this.#records.channels.get(idOrName);
    const own = this.#records.channelUsers
      .where({ user_id: this.user.id })
      .map(({ channel_id }) => this.#records.channels.get(channel_id));
    const found = own.find(({ name }) => name === idOrName);
    if (!found) throw new Error(`${this.user.first_name} is in no channel ${idOrName}`);
    return found;
  }

  write(channel: number | string, body: string, { attachment }: { attachment?: File } = {}): Message {
    return this.#chat.write({
      channel: this.channel(channel),
      user_id: this.user.id,
      body,
      files: attachment ? [attachment] : [],
    });
  }

  report(messageId: number): Message {
    return this.#chat.change(messageId, { state: "flagged", reported_user_id: this.user.id });
  }
}
