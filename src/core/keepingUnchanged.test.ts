import { expect, test } from "vitest";
import { keepingUnchanged } from "./keepingUnchanged";

const copy = <Content>(content: Content): Content => structuredClone(content);
const held = { data: [{ id: "1", tags: ["a"] }, { id: "2" }], meta: { count: 2, next: null } };

test("a document with the same content stays the same object", () => {
  expect(keepingUnchanged(held, copy(held))).toBe(held);
});

test.each([
  ["another value", { ...copy(held), meta: { count: 3, next: null } }],
  ["a member more", { ...copy(held), links: {} }],
  ["a member less", { data: copy(held.data) }],
  ["a value that is missing now", { ...copy(held), meta: { count: 2, next: undefined } }],
  ["an entry more", { ...copy(held), data: [...copy(held.data), { id: "3" }] }],
  ["an entry less", { ...copy(held), data: copy(held.data.slice(0, 1)) }],
  ["nothing where a list was", { ...copy(held), data: null }],
  ["a record where a list was", { ...copy(held), data: { 0: { id: "1" } } }],
])("%s: what is new counts, and the rest is what was held", (_, next) => {
  const kept = keepingUnchanged(held, next);
  expect(kept).toStrictEqual(next);
  expect(kept).not.toBe(held);
  if (Array.isArray(kept.data)) expect(kept.data[0]).toBe(held.data[0]);
});
