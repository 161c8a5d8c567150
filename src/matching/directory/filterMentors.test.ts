import { expect, test } from "vitest";
import type { MentorOnList } from "../records";
import { filterMentors } from "./filterMentors";

const mentor = (id: string, attributes: Partial<MentorOnList>) => ({
  id,
  type: "mentor_filters",
  attributes,
});
const mentors = [
  mentor("A", {
    display_name: "Siân Lloyd",
    employment_sector: ["Health & Care"],
    interests: ["Music", "Football"],
    user_biography: "I studied engineering\nin Cardiff",
  }),
  mentor("B", {
    employment_sector: ["Engineering"],
    interests: ["Music"],
    subject_studied: ["IT/Computing"],
  }),
  mentor("C", { employment_sector: ["Retail"], interests: ["Art"], mentor_type: ["x*Nyrs*Nurse"] }),
];

const ranking = (query: string, filters?: string[]) =>
  filterMentors(mentors, query, filters)
    .map(({ id, matchingPercentage, isTopMatch }) => `${id}${matchingPercentage}${isTopMatch ? "!" : ""}`)
    .join(" ");

test.each<[query: string, filters: string[] | undefined, expected: string]>([
  ["", ["Music", "Football"], "A100! B50"],
  ["", ["Music", "Health & Care", "Art"], "A67! B33 C33"],
  ["", ["Music"], "A100 B100"],
  ["", ["art"], "C100"],
  ["", ["Arts"], ""],
  ["", ["interests"], "A100 B100 C100"],
  ["", ["Music", "a", "b", "c", "d", "e", "f", "g"], "A13 B13"],
  ["eng", undefined, "A100 B100"],
  [" RING ", undefined, "A100 B100"],
  ["health care", undefined, ""],
  ["cardiff", undefined, "A100"],
  ["skill", undefined, ""],
  ["  ", [], "A100 B100 C100"],
  // Not found by a search within single words.
  ["siân ll", undefined, "A100"],
  ["", ["IT/Computing"], "B100"],
  ["", ["x*Nyrs*Nurse"], "C100"],
])("searching %j with %j leaves %j", (query, filters, expected) => {
  expect(ranking(query, filters)).toBe(expected);
});

test("shares are taken before they are multiplied, and nothing is changed or needed", () => {
  const labels = Array.from({ length: 40 }, (_, place) => (place < 23 ? `word${place}` : `no${place}`));
  const one = mentor("D", { user_biography: labels.slice(0, 23).join(" ") });
  expect(filterMentors([one], "", labels)).toMatchObject([{ matchCount: 23, matchingPercentage: 57 }]);
  expect(one).not.toHaveProperty("matchCount");
  expect(filterMentors(null, "music")).toEqual([]);
});
