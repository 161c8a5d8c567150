import { expect, test } from "vitest";
import type { Partner } from "../project";
import { type ListDocument, relatedId, withAttributes } from ".";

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
  const other = { id: "2", attributes: { name: "a" } };
  const list: ListDocument<Partner> = {
    data: [{ id: "1", attributes: { name: "a", logo_id: "b" } }, other],
    meta: {},
  };
  expect(withAttributes<Partner>(list, { name: "c" })).toEqual({
    ...list,
    data: [{ id: "1", attributes: { name: "c", logo_id: "b" } }, other],
  });
  expect(withAttributes({ data: [] }, {})).toEqual({ data: [] });
});
