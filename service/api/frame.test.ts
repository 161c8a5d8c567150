import { afterAll, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { type Service, startService } from "../index.ts";
import { type Reply, visitor } from "../visitor.ts";

let service: Service;
type Visitor = Awaited<ReturnType<typeof visitor>>;
let mia: Visitor;

beforeAll(async () => {
  service = await startService();
});
beforeEach(async () => {
  service.reset();
  mia = await visitor(service, "mia");
});
afterAll(() => service.close());

const idOf = (project: string) => service.records.projects.first({ name: project })?.id;
const types = ({ body }: Reply) => body.included.map(({ type }: { type: string }) => type);

test.each([
  ["page[number]=1&page[size]=15", 15],
  ["page[number]=2&page[size]=15", 2],
  ["page%5Bnumber%5D=9&page%5Bsize%5D=15", 0],
  ["", 17],
])("a list holds the asked page and the count of all: %s", async (page, length) => {
  const { body } = await mia.get(
    `/v2/projects/?filter[is_authorized]=true&filter[is_archived]=false&${page}`,
  );
  expect(body.data).toHaveLength(length);
  expect(body.meta).toEqual({ record_count: 17 });
});

test("side records come in the order that the app counts on", async () => {
  const lighthouse = idOf("Lighthouse");
  const { user } = service.as("mia");
  expect(types(await mia.get(`v2/projects/${lighthouse}?include=partner,ask_graduate`))[0]).toBe("partners");
  expect(types(await mia.get(`v2/project_users?filter[project_id]=${lighthouse}`))).toEqual([
    "users",
    "project_roles",
  ]);

  mia.headers["project-id"] = String(idOf("Museum"));
  const profile = await mia.get(`users/${user.id}?user_details=ethnicity`);
  const [current] = profile.body.included;
  expect(service.records.projectUsers.get(current.id).project_id).toBe(idOf("Museum"));
  expect(types(profile).at(-1)).toBe("user_pii_details");
});

describe("access", () => {
  test.each([
    ["unknown password", "mia@example.org", "wrong", "Sign in failed"],
    ["unconfirmed address", "otto@example.org", "lighthouse", "Please verify your email"],
  ])("refuses a sign-in: %s", async (_case, email_or_phone_number, password, title) => {
    const stranger = await visitor(service);
    const { status, body } = await stranger.post("sessions", { email_or_phone_number, password });
    expect(status).toBeGreaterThanOrEqual(400);
    expect(body.errors[0].title).toBe(title);
  });

  test("the token, or after a sign-in link the session's id, opens one's own records until sign-out", async () => {
    const own = `users/${service.as("mia").user.id}`;
    expect((await (await visitor(service)).get(own)).status).toBe(401);
    expect((await mia.get(`users/${service.as("max").user.id}`)).status).toBe(403);

    mia.headers.authorization = `Token token="${mia.sessionId}"`;
    expect((await mia.get(own)).status).toBe(200);
    expect((await mia.delete(`sessions/${mia.sessionId}`)).status).toBe(204);
    expect((await mia.get(own)).status).toBe(401);
  });
});

test("writes change what is sent, and nothing that is not the app's to change", async () => {
  const { user } = service.as("mia");
  await mia.put(`users/${user.id}`, { language: "dy", super_admin: true });
  expect(user).toMatchObject({ language: "dy", super_admin: false, first_name: "Mia" });
  const taken = await mia.put(`users/${user.id}`, { phone_number: "07700900456" });
  expect(taken.status).toBe(200);
  const max = await visitor(service, "max");
  const refused = await max.put(`users/${service.as("max").user.id}`, { phone_number: "07700900456" });
  expect(refused.body.errors[0].detail).toBe("phone_number - has already been taken");
});

test("a test decides what the next matching request gets, once", async () => {
  service.next("GET", "users", { status: 500, body: { errors: [{ title: "Later" }] } });
  service.next("GET", "app_releases", { cut: true });
  const own = `users/${service.as("mia").user.id}`;
  expect(await mia.get(own)).toEqual({ status: 500, body: { errors: [{ title: "Later" }] } });
  expect((await mia.get(own)).status).toBe(200);
  await expect(mia.get("app_releases")).rejects.toThrow();
  expect(service.requests.at(-1)).toMatchObject({ method: "GET", path: "app_releases" });
});
