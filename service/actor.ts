import { personNamed } from "./demonstration/people.ts";
import type { Channel, File, Message, User } from "./records.ts";
import { admitToRoom } from "./resources/conversations/calls.ts";
import type { Stage } from "./stage.ts";

/** Acts for one person in the chat, as if they used another phone. */
export class Actor {
  readonly user: User;
  #stage: Stage;

  constructor(stage: Stage, firstName: string) {
    this.user = personNamed(stage.records, firstName);
    this.#stage = stage;
  }

  /**
   * Finds a channel by id (any, as staff can write everywhere) or, among the person's own, by name: "Mia and Max",
   * "Everybody", "Support". The first one, if several have the name.
   */
  channel(idOrName: number | string): Channel {
    const { channels, channelUsers } = this.#stage.records;
    if (typeof idOrName === "number") return channels.get(idOrName);
    const own = channelUsers
      .where({ user_id: this.user.id })
      .map(({ channel_id }) => channels.get(channel_id));
    const found = own.find(({ name }) => name === idOrName);
    if (!found) throw new Error(`${this.user.first_name} is in no channel ${idOrName}`);
    return found;
  }

  write(channel: number | string, body: string, { attachment }: { attachment?: File } = {}): Message {
    return this.#stage.chat.write({
      channel: this.channel(channel),
      user_id: this.user.id,
      body,
      files: attachment ? [attachment] : [],
    });
  }

  report(messageId: number): Message {
    return this.#stage.chat.change(messageId, { state: "flagged", reported_user_id: this.user.id });
  }

  /** Joins the channel's video call, or starts one, with the camera off. Returns a function that hangs up. */
  call(channel: number | string): () => void {
    const { rooms } = this.#stage;
    const { room_name } = admitToRoom(this.#stage, this.channel(channel).id, this.user.id);
    const sayNoCamera = () =>
      rooms.tell(room_name, this.user.id, JSON.stringify({ is: "camera", on: false }));
    const hear = (text: string) => text.includes("arrived") && sayNoCamera();
    rooms.enter(room_name, this.user.id, { hear, cut() {} });
    sayNoCamera();
    return () => rooms.leave(room_name, this.user.id);
  }
}
