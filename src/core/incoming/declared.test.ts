import { expect, test, vi } from "vitest";
import { cleaned, declareRecords, dictionary, flag, list, needed, number, orNull, record, text } from ".";

test("what is declared is sound or missing, and developers hear of it once", () => {
  const told = vi.spyOn(console, "warn").mockImplementation(() => undefined);
  const boat = record("boats", {
    name: text,
    opening_time: record("opening time", { from: text }),
    items: list(text),
    is_open: flag,
    has_sail: flag,
    names: dictionary(number),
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
    has_sail: 1,
    names: { Mia: "3", Max: {} },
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
    has_sail: true,
    names: { Mia: 3 },
    sold_on: null,
    crew: [{ id: 1 }],
    other_time: { from: "9:00" },
  });
  expect(JSON.stringify(document).length).toBeLessThan(1_000);

  cleaned({ data: { ...came, attributes: { name: 8, items: null } } });
  expect(told.mock.calls.map(([words]) => words)).toEqual([
    "boats.name is not as declared: number",
    "boats.is_open is not as declared: string",
    "boats.has_sail is not as declared: number",
    "sailor.id is not as declared: string",
    "boats.crew is not as declared: list",
  ]);
  told.mockRestore();
});
