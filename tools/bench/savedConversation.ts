/*
 * Fills a phone's storage with a long conversation, without sending each message through the
 * service. One message is really written and serves as the pattern for the others, which
 * `savedMessages().toParts` divides into the parts to store.
 */
import { signedInStorage } from "../../e2e/support/signedInStorage.ts";
import type { Service } from "../../service/index.ts";
import { savedMessages } from "../../src/messaging/savedMessages";

/** Storage of Mia's phone with `count` messages saved in the conversation with Max. */
export async function phoneWithMessages(service: Service, count: number): Promise<Map<string, string>> {
  const storage = await signedInStorage(service.url, "mia");
  const { id: channelId, name: channelName } = service.as("mia").channel("Mia and Max");
  const newest = service.as("max").write(channelId, "Hello");
  // Newest first, with ids counting down from the real message. With a count of 50, index 0 is
  // "Message 50" and index 49 is "Message 1".
  const messages = Array.from({ length: count }, (_, index) => ({
    ...newest,
    id: newest.id - index,
    date: newest.inserted_at.slice(0, 10),
    body: `Message ${count - index}: we could meet on Thursday after school`,
  }));
  const channel = { channelId, channelName, channelType: "mentoring", messages };
  const parts = savedMessages().toParts({ channels: { [channelId]: channel }, currentChannelData: null });
  for (const [part, value] of Object.entries(parts)) {
    storage.set(`persist:root/channelMessage/${part}`, JSON.stringify(value));
  }
  return storage;
}
