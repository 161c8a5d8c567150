/*
 * Draws one event and returns it as a name with a function: the app is left alone until that
 * function is called. Without a person the choice is among the fixed links, otherwise it also
 * depends on the service's records. A link reaches the app either while it runs or by starting it.
 */
import type { App } from "./app.ts";
import type { Chance } from "./chance.ts";

/** Links other than to conversations. Some ask to sign the user out. */
const links = [
  "/invitations/used",
  "/invitations/new",
  "/invitations/expired",
  "/?project_code=LIGHT3",
  "/sign-in",
  "/passwords/reset-ok",
  "/emails/1",
];

type Interruption = [name: string, happens: () => Promise<unknown>];

/** A random event that takes the user away from the current page, possibly to another project. */
export function interruption(app: App, person: string | undefined, chance: Chance): Interruption {
  const { service } = app;
  const { channels, channelUsers, projects, scheduleCalls, sessions } = service.records;
  const link = (address: string): Interruption =>
    chance.anyOf<Interruption>([
      [`the link ${address}`, () => app.receive(address)],
      [`the app has ended, and the link ${address} starts it`, () => app.open(address)],
    ]);
  if (!person) return link(chance.anyOf(links));

  const { id: user_id } = service.as(person).user;
  // The person must belong to at least one channel, or `anyOf` throws.
  const channel = channels.get(chance.anyOf(channelUsers.where({ user_id })).channel_id);
  const project = projects.get(channel.project_id);
  const [appointment] = scheduleCalls.where({ channel_id: channel.id });
  // If the channel has a call, half of its links carry an answer to it.
  const answer = appointment ? `?call=${appointment.id}&state=${chance.anyOf(["accept", "decline"])}` : "";
  const message = { channel_id: String(channel.id), project_id: project.id, project_name: project.name };
  // The weights add up to 14. A draw of 0.5 gives 7, less 4 is 3, less 5 is below zero, so the
  // channel's notification is chosen.
  return chance.among<Interruption>([
    [4, link(`/channels/${channel.id}${chance.anyOf(["", answer])}`)],
    [5, [`a notification of ${channel.name} in ${project.name}`, () => app.tapNotification(message)]],
    [1, ["a notification of a badge", () => app.tapNotification({ template: "earned_badge" })]],
    [2, link(chance.anyOf([...links, service.signInLink(person)]))],
    [
      2,
      [
        "the end of the session, elsewhere",
        async () => {
          // Ends all of this user's sessions in the service, while the phone's stored data stays
          // as it is.
          for (const { id } of sessions.where({ user_id })) sessions.remove(id);
        },
      ],
    ],
  ]);
}
