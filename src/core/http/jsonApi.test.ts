import { expect, test } from "vitest";
import { relatedId, withAttributes } from ".";

test("a record names the one it is related to, or none", () => {
  const relationships = {
    current_survey: { data: { id: "7", type: "surveys" } },
    entry_survey: { data: null },
    mentors: { data: [{ id: "1" }, { id: "2" }] },
  };
  const names = ["current_survey", "entry_survey", "mentors", "exit_survey"];
  expect(names.map((name) => relatedId({ relationships }, name))).toEqual([
    "7",
    undefined,
    undefined,
    undefined,
  ]);
  expect(relatedId(undefined, "current_survey")).toBeUndefined();
});

test("only the first record of a list gets other values, and only these", () => {
  const list = {
    data: [
      { id: "1", attributes: { a: 1, b: 2 } },
      { id: "2", attributes: { a: 1 } },
    ],
    meta: {},
  };
  expect(withAttributes(list, { a: 5 })).toEqual({
    ...list,
    data: [{ id: "1", attributes: { a: 5, b: 2 } }, list.data[1]],
  });
  expect(withAttributes({ data: [] }, { a: 5 })).toEqual({ data: [] });
});
