import { afterEach, expect, test, vi } from "vitest";
import { postDate } from "./postDate";
import { registrationAddress } from "./registration";

afterEach(() => void vi.useRealTimers());

test("a post was written today, yesterday or on a day, by the clock of whoever reads", () => {
  vi.useFakeTimers({ now: new Date(2025, 6, 10, 12, 0) });
  const hoursAgo = (hours: number) => postDate(Date.now() - hours * 3_600_000);
  expect([-23, 23, 30, 49].map(hoursAgo)).toEqual([
    "today @ 11:00",
    "today @ 13:00",
    "yesterday @ 06:00",
    "8th Jul 2025 @ 11:00",
  ]);
});

test.each([
  ["www.example.org/register", "https://www.example.org/register"],
  ["example.org:8080/register", "https://example.org:8080/register"],
  ["//example.org", "https://example.org"],
  ["https://example.org", "https://example.org"],
  ["http://example.org", "http://example.org"],
  ["javascript:alert(1)", undefined],
  ["mailto:me@example.org", undefined],
  [" ", undefined],
  [null, undefined],
])("who registers at %s is led to %s", (link, address) => {
  expect(registrationAddress(link)).toBe(address);
});
