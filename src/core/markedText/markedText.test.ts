import { describe, expect, test } from "vitest";
import {
  activityLinks,
  beginning,
  detectHTMLTags,
  linkAddress,
  linkifyText,
  markedPieces,
  unwrapLinks,
  writtenMarks,
  youtubeVideoId,
} from "./index";

const marks = writtenMarks({
  link: { style: "link" },
  boldItalic: { style: "bold italic" },
  bold: { style: "bold" },
  italic: { style: "italic" },
});
const drawn = (text: string) =>
  markedPieces(text, marks).map(({ text: shown, mark }) => (mark ? [mark.style, shown] : shown));

describe("a written text", () => {
  test.each<[string, (string | [string, string])[]]>([
    ["", []],
    ["a *b* c", ["a ", ["bold", "b"], " c"]],
    ["*two words*, _three more words_", [["bold", "two words"], ", ", ["italic", "three more words"]]],
    ["*_a b_* and _*c*_", [["bold italic", "a b"], " and ", ["bold italic", "c"]]],
    ["2 * 3 * 4, *not *\n* a\n* list", ["2 * 3 * 4, *not *\n* a\n* list"]],
    ["*open _mixed* marks_", [["bold", "open _mixed"], " marks_"]],
    ["A*A*A, 3*4*5, 2**3**4, sam_reed_07, ẁ*y*n", ["A*A*A, 3*4*5, 2**3**4, sam_reed_07, ẁ*y*n"]],
    ["*Sam*'s (_A*A*A_) **ŷd**", [["bold", "Sam"], "'s (", ["italic", "A*A*A"], ") ", ["bold", "ŷd"]]],
    ["*Is it A*A*A?* _sam_reed_", [["bold", "Is it A*A*A?"], " ", ["italic", "sam_reed"]]],
    ["See https://a.org/x_y_z?q=1#top.", ["See ", ["link", "https://a.org/x_y_z?q=1#top"], "."]],
    ["(a.org/A_(b)), a.org/c_.", ["(", ["link", "a.org/A_(b)"], "), ", ["link", "a.org/c_"], "."]],
    [
      "_www.a.org/b_ _Hi!_ a.org/c_",
      ["_", ["link", "www.a.org/b"], "_ ", ["italic", "Hi!"], " ", ["link", "a.org/c_"]],
    ],
    ["*https://a.org* WWW.B.com!", ["*", ["link", "https://a.org"], "* ", ["link", "WWW.B.com"], "!"]],
    [
      "(example.com/page, sam_b@x.org)",
      ["(", ["link", "example.com/page"], ", ", ["link", "sam_b@x.org"], ")"],
    ],
    [
      "Tŷ: https://cy.example.org/Tŷ _now_",
      ["Tŷ: ", ["link", "https://cy.example.org/Tŷ"], " ", ["italic", "now"]],
    ],
    ["Well.incredible, e.g. this... .com https://", ["Well.incredible, e.g. this... .com https://"]],
  ])("%j", (text, pieces) => {
    expect(drawn(text)).toEqual(pieces);
  });

  test("keeps what was typed for the press, and shows what the look says", () => {
    const [piece] = markedPieces("*b*", writtenMarks({ bold: { shown: (match) => match.toUpperCase() } }));
    expect(piece).toMatchObject({ text: "*B*", match: "*b*" });
  });

  test.each<[string, number, (string | [string, string])[]]>([
    ["a *b* c", 7, ["a ", ["bold", "b"], " c"]],
    ["a *bold* c", 5, ["a ", "*bo"]],
    ["at https://a.org/b_c", 10, ["at ", ["https://a.org/b_c", "https:/"]]],
    ["ab👨‍👩‍👧c", 5, ["ab"]],
    ["🏴󠁧󠁢󠁷󠁬󠁳󠁿", 3, []],
  ])("%j cut after %i letters", (text, room, pieces) => {
    const pressable = writtenMarks({
      link: { style: "link", press: () => undefined },
      bold: { style: "bold" },
    });
    const shown = beginning(markedPieces(text, pressable), room);
    expect(
      shown.map((piece) =>
        piece.mark ? [piece.mark.press ? piece.match : piece.mark.style, piece.text] : piece.text,
      ),
    ).toEqual(pieces);
  });

  test("without a marked look has links only", () => {
    const pieces = markedPieces("*a* b.org", writtenMarks({ link: {} }));
    expect(pieces.map(({ text }) => text)).toEqual(["*a* ", "b.org"]);
  });
});

describe("links", () => {
  test.each([
    ["a <b.org> c", 'a href="http://b.org" c'],
    ["Done (Review it now|<https://a.org/1/2>) ok", 'Done href="https://a.org/1/2" ok'],
    ["<a.org><b.org>", 'href="http://a.org><b.org"'],
    ["1 < 2 > 1 (a|b) <>", "1 < 2 > 1 (a|b) <>"],
  ])("%j become link pieces", (text, linked) => {
    expect(linkifyText(text)).toBe(linked);
  });

  test.each([
    ["example.com/a_b", "http://example.com/a_b"],
    ["Https://example.com/1,2", "Https://example.com/1,2"],
    ["<https://a.org/?href=1>", "https://a.org/?href=1"],
    ["http://https://a.org", "https://a.org"],
    ["sam@example.com", "mailto:sam@example.com"],
    ["https://a.org/@sam", "https://a.org/@sam"],
    ["Read this article: <https://a.org>", "https://a.org"],
  ])("pressing %j opens its address", (pressed, address) => {
    expect(linkAddress(pressed)).toBe(address);
  });

  test("to activities give label and address; those in angle brackets lose them", () => {
    const text = "Tom did it (Review it now|<https://a.org/9>) (x|y)";
    expect(activityLinks(text)).toEqual([
      { start: 11, end: 44, label: "Review it now", address: "https://a.org/9" },
    ]);
    expect(
      unwrapLinks("Read this article: <https://a.org> <Read this article: b.org> <title> 1 < 2 or 3> 2"),
    ).toBe("Read this article: https://a.org b.org <title> 1 < 2 or 3> 2");
  });
});

test.each([
  ["https://www.youtube.com/watch?list=1&v=aB-3_x&t=4", "aB-3_x"],
  ["?v=no and <https://youtu.be/aB3?si=1>", "aB3"],
  ["https://youtube.com/embed/aB3", "aB3"],
  ["youtube.com%2Fwatch%3Fv%3DaB3", "aB3"],
  ["https://www.youtube.com/@somebody", undefined],
  ["https://example.com/?v=aB3", undefined],
])("the video of %j is %s", (text, id) => {
  expect(youtubeVideoId(text)).toBe(id);
});

test.each([
  ["a <p>b", true],
  ["a < b > c, 1 <2>", false],
  ["a <b", false],
])("%j is HTML: %s", (text, isHtml) => {
  expect(detectHTMLTags(text)).toBe(isHtml);
});

// ReDoS: patterns with catastrophic backtracking would take minutes for these texts.
test.each(["a", "*", "*_", "_*", "*a", "_a ", "<a", "(a|<", "www.", "a.com", ".", "@", "/(", "(a)", "a_"])(
  "%j a hundred thousand characters long is drawn at once",
  (unit) => {
    for (const start of ["", "https://a.org/*a(b|<"]) {
      const text = `${start}${unit.repeat(100_000 / unit.length)} `;
      const pieces = markedPieces(text, marks);
      expect(pieces.map(({ match }) => match).join("") === text).toBe(true);
      expect(pieces.length).toBeLessThan(2000);
      for (const read of [
        linkifyText,
        unwrapLinks,
        linkAddress,
        activityLinks,
        youtubeVideoId,
        detectHTMLTags,
      ]) {
        expect(() => read(text)).not.toThrow();
      }
    }
  },
);
