import { expect, test, vi } from "vitest";
import { cleaned, declareRecords, flag, list, needed, number, orNull, record, text } from ".";

test("what is declared is sound or missing, and developers hear of it once", () => {
  const told = vi.spyOn(console, "warn").mockImplementation(() => undefined);
  const boat = record("boats", {
    name: text,
    opening_time: record("opening time", { from: text }),
    items: list(text),
    is_open: flag,
    sold_on: orNull(text),
    crew: list(record("sailor", { id: needed(number) })),
  });
  declareRecords({ boats: boat });
  const nested = JSON.parse(`${'{"a":'.repeat(5_000)}1${"}".repeat(5_000)}`);
  const came = { type: "boats", id: "1", attributes: {} };
  const attributes = {
    name: 7,
    opening_time: { from: "9:00", to: "17:00" },
    items: ["rope"],
    is_open: "yes",
    sold_on: null,
    crew: [{ id: "1" }, { id: "x" }, null],
    other_time: { from: "9:00" },
  };
  const document = cleaned({
    data: [{ ...came, attributes }],
    included: [{ ...came, attributes: { nested } }],
  });
  expect(document.data[0]?.attributes).toEqual({
    name: "7",
    opening_time: { from: "9:00", to: "17:00" },
    items: ["rope"],
    sold_on: null,
    crew: [{ id: 1 }],
    other_time: { from: "9:00" },
  });
  expect(JSON.stringify(document).length).toBeLessThan(1_000);

  cleaned({ data: { ...came, attributes: { name: 8, items: null } } });
  const fields = told.mock.calls.map(([words]) => words);
  expect(fields).toEqual(
    ["boats.name", "boats.is_open", "sailor.id", "boats.crew"].map((field) => `${field} is not as declared:`),
  );
  told.mockRestore();
});
