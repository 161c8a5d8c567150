import { expect, test, vi } from "vitest";
import { families } from "../../../service/resources/index.ts";
import { visitor } from "../../../service/visitor.ts";
import { startApp } from "../../testing";
import { cleaned } from ".";

test("what is unsound becomes sound or is missing", () => {
  const record = {
    id: 1,
    type: "users",
    attributes: { first_name: 7, avatar_id: { x: 1 }, last_name: null, skills: ["a", {}, null] },
  };
  const document = {
    data: [record, null, "x", { id: "2", attributes: "none", relationships: [] }],
    included: { 0: "x" },
    meta: { record_count: "many" },
  };
  expect(cleaned(document)).toEqual({
    data: [{ id: "1", type: "users", attributes: { first_name: "7", skills: ["a"] } }, { id: "2" }],
    meta: {},
  });

  expect(cleaned(["7", null])).toEqual(["7"]);
  // The list is missing rather than empty: an empty list would mean that the server has no records.
  expect(cleaned({ data: [null, 7] })).toEqual({});
  expect(cleaned({ data: [] })).toEqual({ data: [] });

  const nested = JSON.parse(`${'{"a":'.repeat(5_000)}1${"}".repeat(5_000)}`);
  expect(JSON.stringify(cleaned(nested)).length).toBeLessThan(200);
  const lists = JSON.parse(`${"[".repeat(5_000)}${"]".repeat(5_000)}`);
  expect(JSON.stringify(cleaned(lists)).length).toBeLessThan(200);
});

/** Null and missing are equivalent here. */
const withoutNulls = (value: unknown) =>
  JSON.parse(JSON.stringify(value), (_, inner) => (inner === null ? undefined : inner));

test("whatever the service says stays as it is", async () => {
  const told = vi.spyOn(console, "warn").mockImplementation(() => undefined);
  const { service } = await startApp();
  const paths = families
    .flatMap((family) => Object.keys(family))
    .flatMap((route) => route.match(/^GET (.*)/)?.[1] ?? []);
  const heard: unknown[] = [service.as("Max").write("Mia and Max", "Hello")];
  for (const person of ["mia", "max", "tom"]) {
    const reader = await visitor(service, person);
    const [member] = service.records.projectUsers.where({ user_id: service.as(person).user.id });
    reader.headers["project-id"] = String(member?.project_id);
    const query = `filter[project_id]=${member?.project_id}&filter[project_user_id]=${member?.id}&page[size]=20`;
    const replies = await Promise.all(
      paths.map((path) => reader.get(`${path.replace(/:\w+/, "1")}?${query}`)),
    );
    heard.push(...replies.map(({ body }) => body));
  }
  expect(heard.length).toBeGreaterThan(60);
  for (const document of heard) {
    const before = withoutNulls(document ?? {});
    expect(withoutNulls(cleaned(document ?? {}))).toEqual(before);
  }
  expect(told.mock.calls).toEqual([]);
  told.mockRestore();
});
