import { afterEach, describe, expect, test, vi } from "vitest";
import { Strings } from "../texts";
import {
  bilingualLabel,
  bytesConverter,
  capitalizeFirstLetter,
  fetchErrorMessage,
  formatChannelDate,
  formatDate,
  formatLocalDate,
  formatTimestampForLastActive,
  parseTime,
  WelshDate,
} from "./index";

afterEach(() => {
  Strings.setLanguage("en");
  vi.useRealTimers();
});

describe("dates", () => {
  test.each([
    [new Date(2024, 2, 1, 0, 7), "today, 12.07 am"],
    [new Date(2024, 1, 29, 12, 0), "yesterday, 12.00 pm"],
    [new Date(2024, 1, 28, 15, 5), "28 Feb 2024, 3.05 pm"],
    [new Date(2024, 2, 2, 9, 30), "2 Mar 2024, 9.30 am"],
  ])("last active at %s reads %s", (moment, text) => {
    vi.useFakeTimers({ toFake: ["Date"], now: new Date(2024, 2, 1, 23, 59) });
    expect(formatTimestampForLastActive(moment)).toBe(text);
  });

  test("are read in every form that the server writes, and never show as invalid", () => {
    const instant = Date.UTC(2025, 4, 14, 15, 30);
    for (const written of ["2025-05-14 15:30:00 UTC", "2025-05-14T15:30:00Z", "2025-05-14T15:30:00.000Z"]) {
      expect(parseTime(written).valueOf()).toBe(instant);
    }
    expect(formatChannelDate(new Date(2025, 4, 14, 9, 5))).toBe("09:05");
    expect(formatDate("2024-05-01", "LL")).toBe("May 1, 2024");
    expect(formatDate("soon", "LL")).toBe("");
  });

  test.each([
    ["5 March, 2024", "5 Mawrth, 2024"],
    ["Mar 5th at 14:30", "Maw 5th at 14:30"],
    ["June 1, 2024", "Mehefin 1, 2024"],
    ["Today am 14:05", "Heddiw am 14:05"],
    ["yesterday", ""],
    [undefined, ""],
  ])("%s is %s in Welsh", (english, welsh) => {
    expect(WelshDate(english)).toBe(welsh);
  });

  test("follow the language, and stay English where there is no Welsh word", () => {
    Strings.setLanguage("cy");
    expect(formatLocalDate("2024-03-05", "MMM Do YYYY")).toBe("Maw 5th 2024");
    expect(formatLocalDate("2024-03-05", "DD/MM/YYYY")).toBe("05/03/2024");
  });
});

test("sizes, capitals and labels in two languages", () => {
  expect([1023, 1024, 1536, 1024 ** 2].map(bytesConverter)).toEqual([
    "1023 Bytes",
    "1.00 KB",
    "1.50 KB",
    "1.00 MB",
  ]);
  expect(["mentor", "ŵyn", "", null].map(capitalizeFirstLetter)).toEqual(["Mentor", "Ŵyn", null, null]);
  const others = ["Teacher", "GCSEs at grades A*-C", "A* to A*", "A*AA or A*A*B", "x*Athro"];
  const labels = ["x*Athro*Teacher", "x*Gradd A*-C*Grade A*-C", ...others];
  const shown = (isMultilingual: boolean) => labels.map((label) => bilingualLabel(label, isMultilingual));
  expect(shown(true)).toEqual(["Teacher", "Grade A*-C", ...others]);
  expect(shown(false)).toEqual(labels);
  Strings.setLanguage("cy");
  expect(shown(true)).toEqual(["Athro", "Gradd A*-C", ...others]);
});

test("a failed request says what the server said, if it said anything fit to read", () => {
  const sorry = "Sorry, we couldn't complete your request. Please try again in a moment";
  expect(fetchErrorMessage({ status: 422, data: { error: { message: "Too short" } } })).toBe("Too short");
  expect(fetchErrorMessage({ status: 500, data: { error: { message: "stack trace" } } })).toBe(sorry);
  expect(fetchErrorMessage({ status: 422, data: {} })).toBe(sorry);
  expect(fetchErrorMessage({ status: 401, data: {} })).toBe(401);
  expect(fetchErrorMessage({})).toBe(Strings.NETWORK_ERROR);
});
