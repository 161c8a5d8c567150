/*
 * Checks the rules that span several requests: who gets in, what is refused, and what staff,
 * mentors and mentees bring about for each other. Each test starts its own service, acts through
 * one or more visitors as the app would, and then looks at the replies or straight into the
 * service's records. Records found before a request are often checked again after it, which works
 * because the service changes them in place. Codes and links that would go out by mail or phone
 * are read from service.sent.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import type { Matter } from "./decisions.ts";
import { DEMONSTRATION_PASSWORD, type Service, startService } from "./index.ts";
import { avatarOf, NO_AVATAR } from "./pictures/avatars.ts";
import { toServerTime } from "./resources/conversations/appointments.ts";
import { visitor } from "./visitor.ts";

let service: Service;
// The tests change records, so each gets a new service with the starting data. The helpers below
// read this variable when called and can't be used before a test runs, for example directly in a
// table of cases.
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.close());

const projectId = (name: string) => service.records.projects.first({ name })?.id;
const memberOf = (person: string, project: string) => {
  const found = service.records.projectUsers.first({
    user_id: service.as(person).user.id,
    project_id: projectId(project),
  });
  // Throwing here makes a wrong name in a test fail with a clear message. With undefined, a later
  // comparison could fail for a reason that is hard to trace.
  if (!found) throw new Error(`${person} is not in ${project}`);
  return found;
};

describe("getting in", () => {
  test("only who has presented a reset's own code may set the password, and once", async () => {
    const stranger = await visitor(service);
    // Gives the id of the new reset, or undefined if the request was refused.
    const create = async (email_or_phone_number: string) =>
      (await stranger.post("password_resets", { email_or_phone_number })).body.data?.id;
    // The order matters: the code of the first reset is read below as the first thing sent. The
    // second reset belongs to somebody else, and its code is never presented.
    const own = await create("07700900123");
    const other = await create("max@example.org");
    const lookUp = (token: string) => stranger.get(`password_resets?filter[token]=${token}`);

    // An unknown code is answered with an empty list and not with an error. Looking up the right
    // code returns its reset and is also what allows this visitor to use it.
    expect((await lookUp("00000")).body.data).toEqual([]);
    expect((await lookUp(service.sent[0]?.value ?? "")).body.data).toEqual([
      expect.objectContaining({ id: own }),
    ]);
    const password = "new password";
    // The foreign reset exists, but its code wasn't presented, hence 403. A password that is too
    // short gives 422 and doesn't use up the reset, as the next attempt succeeds. After that
    // success the same request is refused.
    expect((await stranger.patch(`password_resets/${other}`, { password })).status).toBe(403);
    expect((await stranger.patch(`password_resets/${own}`, { password: "short" })).status).toBe(422);
    expect((await stranger.patch(`password_resets/${own}`, { password })).status).toBe(200);
    expect((await stranger.patch(`password_resets/${own}`, { password })).status).toBe(403);
    // The reset was requested with a phone number and the sign-in uses the mail address, so the
    // new password has to be that of the user and not of one address.
    const signIn = await stranger.post("sessions", { email_or_phone_number: "mia@example.org", password });
    expect(signIn.status).toBe(200);

    const unknown = await stranger.post("password_resets", { email_or_phone_number: "nobody@example.org" });
    expect(unknown.body.errors[0].code).toBe(100);
  });

  test("a code opens its project; an automated one asks for the address to be confirmed", async () => {
    const stranger = await visitor(service);
    // The project's own attributes come along as an included record, where the test finds that it
    // is automated.
    const code = await stranger.get("project_codes/ORCH33?include=project");
    expect(code.body.data.attributes).toMatchObject({ project_role_id: 3, multilingual_enabled: false });
    expect(code.body.included[0].attributes.automation_enabled).toBe(true);

    const who = { email_or_phone_number: "new@example.org", password: "a good password" };
    const names = { first_name: "Newt", last_name: "Young", project_code_id: code.body.data.id };
    expect((await stranger.post("users", { ...who, ...names })).status).toBe(200);
    // The account exists at this point, yet signing in has to fail until the address is confirmed.
    expect((await stranger.post("sessions", who)).body.errors[0].title).toBe("Please verify your email");
    // The id is the last part of the link that was sent: a link ending in "/42" gives "42".
    const id = service.sent[0]?.value.split("/").at(-1);
    await stranger.patch(`email_addresses/${id}`, { verified: true });
    expect((await stranger.post("sessions", who)).status).toBe(200);
    // Signing up with the code must also have made the person a member of its project, with a
    // support conversation there.
    expect(service.as("newt").channel("Support").project_id).toBe(projectId("Orchard"));
  });

  test("a sign-in link carries a session in the form that the app reads", async () => {
    const stranger = await visitor(service);
    await stranger.post("sso_tokens", { email_or_phone_number: "max@example.org" });
    // The app splits the link at its slashes and expects the token in the fourth part, so the
    // number of parts is itself part of the contract.
    const parts = service.sent[0]?.value.split("/") ?? [];
    expect(parts).toHaveLength(4);
    expect(parts[3]).not.toContain("==");
    // The token has sections separated by dots. The second one is JSON in base64 and holds the
    // session's id; Buffer decodes it without the padding that the line above rules out.
    const { session_id } = JSON.parse(Buffer.from(parts[3]?.split(".")[1] ?? "", "base64").toString());
    const signIn = await stranger.get(`sessions/${session_id}`);
    expect(signIn.body.included[0].attributes.email).toBe("max@example.org");
    // An unknown session is answered with a single error text, in contrast to the errors list of
    // the other replies.
    expect((await stranger.get("sessions/link-old")).body).toEqual({ error: "Unauthorized" });
  });
});

test("who has changed their address and number signs in with them, however they are written", async () => {
  const mia = await visitor(service, "mia");
  // Capitals in the address and a space in the number are sent on purpose. The loop then signs in
  // with the plain forms, so the two spellings must be treated as equal.
  const changed = { email: "Mia.Field@Example.org", phone_number: "07700 900999" };
  await mia.put(`users/${service.as("mia").user.id}`, changed);
  for (const email_or_phone_number of ["mia.field@example.org", "07700900999"]) {
    const who = { email_or_phone_number, password: DEMONSTRATION_PASSWORD };
    expect((await mia.post("sessions", who)).status).toBe(200);
  }
});

test("an appointment in somebody else's conversation is refused and leaves nothing behind", async () => {
  const zoe = await visitor(service, "zoe");
  const { id: channel_id, project_id } = service.as("mia").channel("Mia and Max");
  const scheduled_at = { started_at: "14/05/2025 16:30 BST", duration: 1800 };
  // The length is noted before the request, because a refusal that came after storing the
  // appointment would still answer 403.
  const before = service.records.scheduleCalls.all.length;
  expect((await zoe.post("schedule_calls", { channel_id, project_id, scheduled_at })).status).toBe(403);
  expect(service.records.scheduleCalls.all).toHaveLength(before);
});

test("an appointment is accepted once, however often the link in the mail is opened", async () => {
  const mia = await visitor(service, "mia");
  // Takes the first appointment of the demonstration data. The default id applies only if there is
  // none.
  const [{ id } = { id: 0 }] = service.records.scheduleCalls.all;
  const { length } = service.records.messages.all;
  const accept = async () => (await mia.put(`schedule_calls/${id}/accept`, { state: "accepted" })).status;
  // The two calls run one after the other, as the second await starts when the first has finished.
  // Both have to succeed: opening the link again isn't an error, but it must not add further
  // messages.
  expect([await accept(), await accept()]).toEqual([200, 200]);
  // The acceptance, and one call notice for each of the two members.
  expect(service.records.messages.all).toHaveLength(length + 3);
});

test("whoever is still in a call can be joined again, also after the other's feedback", async () => {
  const [mia, max] = [await visitor(service, "mia"), await visitor(service, "max")];
  const channel_id = service.as("mia").channel("Mia and Max").id;
  const room = async (person: typeof mia) =>
    (await person.post("tokens", { channel_id })).body.data.attributes.room_name;
  // This person asks for a room first and sends no feedback, so they count as still being in it.
  // The other's feedback must not close the room, and their request has to return the same name.
  const first = await room(max);
  await mia.post("video_call_feedbacks", { channel_id, ratings: 4 });
  expect(await room(mia)).toBe(first);
});

test("a correction leaves an approved picture where it is; a new one waits", async () => {
  const carol = await visitor(service, "carol");
  // Needs a post that already has a picture, since the test is about keeping or replacing it.
  const post = service.records.posts.all.find(({ attachments }) => attachments.length > 0);
  const change = async (attributes: object) =>
    (await carol.put(`posts/${post?.id}`, { ...attributes })).body.data.attributes.state;
  // The order matters, as the post has to be approved still when the new picture arrives. Sending
  // the same attachments with other words keeps the approval; a different attachment id takes it
  // away.
  expect(await change({ content: "My desk, today", attachments: post?.attachments })).toBe("approved");
  expect(await change({ attachments: [{ attachment_id: "another.png" }] })).toBe("pending");
});

test("a step is completed by words that reach the mentor, and by no others", async () => {
  const zoe = await visitor(service, "Zoe");
  // Any step that is still open will do; the id is taken from the records.
  const open = { project_user_id: memberOf("Zoe", "Orchard").id, is_completed: false };
  const step = service.records.projectUserGoalActions.first(open);
  const words = { message: "I did it", project_user_goal_action_id: step?.id };
  const { id: foreign } = service.as("Mia").channel("Mia and Max");
  // An empty channel and one that belongs to others are refused alike. The recap's share request
  // is tried as well because it follows the same rule.
  for (const channel_id of ["", foreign]) {
    expect((await zoe.post("goal_notes/share", { ...words, channel_id })).status).toBe(422);
    expect((await zoe.post("off_boardings/share", { ...words, channel_id })).status).toBe(422);
  }
  // This is the record held since before the requests. It shows that a refused message hasn't
  // completed the step; only the later message to the person's own conversation does.
  expect(step?.is_completed).toBe(false);
  const { id: channel_id } = service.as("Zoe").channel("Zoe and Jon");
  await zoe.post("goal_notes/share", { ...words, channel_id });
  expect(step?.is_completed).toBe(true);
});

test("an outbox that comes twice is stored once, unless a test wants otherwise", async () => {
  const mia = await visitor(service, "mia");
  const channel = service.as("mia").channel("Quiet Corner");
  // Both messages have the same text and time and differ only in their sequence_id. They must both
  // be kept, so repeats can't be recognised by the text and time alone.
  const texts = [1, 2].map((sequence_id) => ({
    body: "Hi",
    inserted_at: "2025-05-14T10:00:00",
    sequence_id,
  }));
  const send = async () => {
    await mia.post("offline_messages", { messages: [{ channel_id: channel.id, channel_messages: texts }] });
    return service.records.messages.where({ channel_id: channel.id }).length;
  };
  // The first outbox stores two messages, which requires the channel to be empty before. The
  // repeated one adds none. With the filter off, the same outbox adds two more: 2 + 2 = 4.
  expect([await send(), await send()]).toEqual([2, 2]);
  service.filterRepeatedOutboxes = false;
  expect(await send()).toBe(4);
});

test("choosing a mentor opens a conversation, unless somebody was faster", async () => {
  const leo = await visitor(service, "leo");
  // The list of mentors has to be requested first, because the ids needed for choosing come from
  // it.
  const { body } = await leo.post("/matching_users/", { respondent_id: "leo=", project_id: "1" });
  const mentors: { display_name: string; mentor_id: number }[] =
    body.data.attributes.potential_matching_users;
  // Looks the mentor up by the name displayed. A name that isn't in the list sends no mentor_id.
  const choose = (name: string) =>
    leo.post("project_matches/", {
      mentor_id: mentors.find(({ display_name }) => display_name === name)?.mentor_id,
    });
  // A mentor who is already taken is still listed but can't be chosen. The refusal must leave the
  // person free, as the next choice has to succeed.
  expect((await choose("Vera Taken")).body.errors.at(-1).title).toBe("Mentor is currently unavailable");
  const match = await choose("Ada Byrne");
  // The new conversation has to appear in the mentee's own list, with the other person's name and
  // role, under the channel id returned by the match.
  const list = await leo.get(`v3/channel_users?filter[project_id]=${projectId("Orchard")}`);
  expect(list.body.data[0].attributes).toMatchObject({
    channel_id: match.body.data.attributes.channel_id,
    display_name: "Ada Byrne",
    role: "mentor",
  });
  expect(memberOf("leo", "Orchard").state).toBe("matched");
});

test("an invitation to another project opens it, and the chosen mentor says hello first", async () => {
  const stranger = await visitor(service);
  // The invitation is found by its token but passed on by its id, together with the sign-in.
  const { id } = service.records.projectInvitations.first({ token: "known" }) ?? {};
  const who = { email_or_phone_number: "leo@example.org", password: DEMONSTRATION_PASSWORD };
  const signIn = await stranger.post("sessions", { ...who, project_invitation_id: id });
  // Accepting the invitation shows in the project that is opened, which is the new one and not the
  // person's earlier one.
  expect(signIn.body.included[0].attributes.last_accessed_project_id).toBe(projectId("Lighthouse"));

  const leo = await visitor(service, "leo");
  // The sign-in above has moved the person to the other project, so the header names the project
  // in which the mentor is to be chosen.
  leo.headers["project-id"] = String(projectId("Orchard"));
  const liz = service.records.mentorOffers.first({ display_name: "Liz East" });
  const { body } = await leo.post("project_matches/", { mentor_id: liz?.id });
  const written = service.records.messages.where({ channel_id: body.data.attributes.channel_id });
  // Comparing with a list also checks its length: exactly one message is there before the mentee
  // has written. It must come from the mentor's user and not be marked as automated.
  expect(written).toMatchObject([{ user_id: service.as("liz").user.id, automated: false }]);
});

test("an approved mentor can be chosen, until somebody has done so", async () => {
  // Has to come first, since the mentor is expected among the offers only after approval.
  service.decide("mentor profile", "Jon", "approved");
  const [leo, amy] = [await visitor(service, "leo"), await visitor(service, "amy")];
  // Asks again on each call, so the same function shows the offers before and after the choice.
  // One mentee looks while another chooses, which proves that the mentor is gone for others too.
  const offered = async () =>
    (await amy.get(`mentor_filters?filter[project_id]=${projectId("Orchard")}`)).body.data.find(
      ({ attributes }: { attributes: { display_name: string } }) => attributes.display_name === "Jon South",
    );
  const { mentor_id } = (await offered()).attributes;
  await leo.post("project_matches/", { mentor_id });
  expect(service.as("Jon").channel("Leo and Jon")).toBeDefined();
  expect(await offered()).toBeUndefined();
});

test("an activity is finished when its last answer is accepted, and the mentor hears of it", async () => {
  const mia = await visitor(service, "mia");
  // The activity is followed through its record, whose state changes with the answers sent below.
  const run = service.records.projectUserActivities.first({ state: "unstarted" });
  const question_id = run?.current_question_id;
  const opened = await mia.post("attempted_questions", { project_user_activity_id: run?.id, question_id });
  // All answers go to the same attempted question, so each one replaces the answer before it.
  const answer = (text: string) => mia.patch(`attempted_questions/${opened.body.data.id}`, { answer: text });
  // Two kinds of refusal: a link is an error of the request, whereas a forbidden word is accepted
  // as an answer, marked as rejected and reported back. That rejection also reaches the state of
  // the whole activity.
  expect((await answer("see https://example.org")).body.errors[0].title).toContain("not_allowed_links");
  expect((await answer("I hate saving")).body.data.attributes).toMatchObject({
    state: "rejected",
    stopwords: "hate",
  });
  expect(run?.state).toBe("rejected");
  // A rejected answer can be corrected. The accepted one is the last that was missing, so it
  // completes the activity.
  await answer("A bicycle");
  expect(run).toMatchObject({ state: "completed", completed: true });
  const channel_id = service.as("mia").channel("Mia and Max").id;
  // The notice must be the latest message in the conversation with the mentor.
  expect(service.records.messages.where({ channel_id }).at(-1)?.body).toContain("just completed the");
});

// Each row has a matter, a person, a way to look at the outcome, and the results expected for yes
// and no. The look is a function because the table is built before any service has started. For
// the declined post undefined is expected, which at(1) gives when fewer than two posts have that
// text.
test.each<[Matter, person: string, look: () => unknown, approved: unknown, declined: unknown]>([
  ["picture", "sam", () => service.as("sam").user.avatar_id, avatarOf("Sam"), NO_AVATAR],
  [
    "account deletion",
    "ivy",
    () => [service.as("ivy").user.deletion_state, service.as("ivy").user.email],
    [null, null],
    [null, "ivy@example.org"],
  ],
  [
    "mentor profile",
    "jon",
    () =>
      service.records.mentorProfiles.first({ project_user_id: memberOf("jon", "Orchard").id })
        ?.submit_for_review,
    true,
    false,
  ],
  [
    "leave request",
    "zoe",
    () =>
      service.records.mentorChangeRequests.first({ project_user_id: memberOf("zoe", "Orchard").id })?.status,
    "approved",
    "declined",
  ],
  [
    "post",
    "mia",
    () => service.records.posts.where({ content: "This one is still being looked at." }).at(1)?.state,
    "approved",
    undefined,
  ],
  [
    "article",
    "mia",
    () => service.records.articles.first({ title: "My summer on a farm" })?.state,
    "published",
    "rejected",
  ],
])("staff decide about a %s", (matter, person, look, approved, declined) => {
  service.decide(matter, person, "approved");
  expect(look()).toEqual(approved);
  // Brings back the starting data, so that the second decision is made on an open matter. The look
  // is called again afterwards and finds the records anew, as one kept from before could be out of
  // date.
  service.reset();
  service.decide(matter, person, "declined");
  expect(look()).toEqual(declined);
});

// The offset is subtracted to get UTC: 16:30 BST is an hour ahead and becomes 15:30, and 16:30
// CEST becomes 14:30. The day can change either way: 00:30 at +0200 falls on the day before, 23:30
// at -03 on the day after. A time already in the server's form stays as it is.
test.each([
  ["14/05/2025 16:30 BST", "2025-05-14 15:30:00 UTC"],
  ["14/01/2025 16:30 GMT", "2025-01-14 16:30:00 UTC"],
  ["14/05/2025 16:30 CEST", "2025-05-14 14:30:00 UTC"],
  ["14/01/2025 00:30 +0200", "2025-01-13 22:30:00 UTC"],
  ["14/01/2025 23:30 -03", "2025-01-15 02:30:00 UTC"],
  ["2025-05-14 15:30:00 UTC", "2025-05-14 15:30:00 UTC"],
])("an appointment at %s is kept as %s", (sent, kept) => {
  expect(toServerTime(sent)).toBe(kept);
});

test("an upload comes back whole, in any size asked for, and piece by piece", async () => {
  const form = new FormData();
  // Each character is its own position in the file, so the pieces read below show directly which
  // bytes were sent.
  form.append("file", new File(["0123456789"], "ten.txt", { type: "text/plain" }));
  const upload = await fetch(`${service.config.ATTACHMENT_URL}/tavora-assets/upload`, {
    method: "POST",
    body: form,
  });
  // The id is taken out because it isn't known in advance; the rest of the reply is compared
  // exactly.
  const { id, ...reply } = (await upload.json()) as { id: string };
  expect(reply).toEqual({ filename: "ten.txt", format: "text/plain", size: 10 });
  const read = async (path: string, range = "") => {
    // The header is sent only for a range, so that a plain request can be expected to answer 200
    // and not 206.
    const response = await fetch(service.config.IMAGE_SERVER_CDN + path, { headers: range ? { range } : {} });
    return [response.status, await response.text()];
  };
  expect(await read(`/resize/500x500/${id}`)).toEqual([200, "0123456789"]);
  // Both ends of a range are included: bytes 2 to 4 are the three characters "234". A range
  // without a start counts from the end, so -3 gives the last three, "789".
  expect(await read(id, "bytes=2-4")).toEqual([206, "234"]);
  expect(await read(id, "bytes=-3")).toEqual([206, "789"]);
  expect((await read("tavora-assets/upload/unknown.png"))[0]).toBe(404);
});

test("submitted forms change the membership before the next page shows", async () => {
  // The record is read once and checked after each form, which shows that the change is in place
  // as soon as the reply has arrived.
  const ben = memberOf("ben", "Lighthouse");
  const submit = (form: string) =>
    fetch(`${service.url}/forms/${form}?project_user=${ben.id}`, { method: "POST" });
  // The same form serves twice: the first submission completes the entry survey and leaves the
  // other unstarted, and the second completes the exit survey.
  await submit("survey");
  expect([ben.survey_state, ben.exit_survey_state]).toEqual(["completed", "unstarted"]);
  await submit("survey");
  expect(ben.exit_survey_state).toBe("completed");
  // Since fetch follows redirects, this is the address of the page reached in the end. The equals
  // sign of the response id is written as %3D there, while the membership keeps it unencoded.
  const { url } = await submit("questionnaire");
  expect(url).toBe(`${service.url}/forms/matches?menteeResponseId=response${ben.id}%3D`);
  expect(ben.mentee_typeform_id).toBe(`response${ben.id}=`);
});

test("everybody can sign in and start, but for those who are meant not to", async () => {
  const refused: string[] = [];
  // Goes through all users of the demonstration data, so anyone added to it is covered without a
  // change here.
  for (const { id, email } of service.records.users.all) {
    const person = await visitor(service);
    const who = { email_or_phone_number: email, password: DEMONSTRATION_PASSWORD };
    const { body } = await person.post("sessions", who);
    // If the sign-in failed there is no token, and the header holds the word "undefined". The
    // requests that follow are then answered with 401, which is why that status is allowed too.
    person.headers.authorization = `Token token="${body.data?.attributes.token}"`;
    expect([200, 401]).toContain((await person.get(`users/${id}?user_details=ethnicity`)).status);
    const projects = await person.get("v2/projects?filter[is_authorized]=true&page[size]=1&sort=starts_on");
    const channels = await person.get(`v3/channel_users?filter[project_id]=${projects.body.data?.[0]?.id}`);
    // A person counts as refused when no conversation can be listed, be it for lack of a session,
    // a project or a channel. The list is compared as a whole and in the order of the records, so
    // one person too many fails as well as one too few.
    if (!channels.body.data?.length) refused.push(String(email));
  }
  expect(refused).toEqual(["una@example.org", "otto@example.org"]);
});
