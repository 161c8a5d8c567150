/*
 * Checks the English and Welsh tables against each other and the shared Strings object that serves
 * them. The table tests flatten both languages into paths and texts, then compare fill-in words
 * and group names. The other tests go through Strings, whose language is module state, so the hook
 * after each test puts English back. The last group feeds formatString plain values, which give
 * one string, and React elements, which give pieces to render.
 */
import { readdirSync } from "node:fs";
import { createElement, type ReactNode } from "react";
import { afterEach, describe, expect, test, vi } from "vitest";
import { cy } from "./cy";
import { en } from "./en";
import { Strings } from "./index";

type Table = { readonly [key: string]: string | Table };

/**
 * Walks the nested table and joins the keys with dots, so { FAREWELL: { LATER: "x" } } gives
 * [["FAREWELL.LATER", "x"]]. The path serves as the key for the Welsh lookup and as the message of
 * a failed check.
 */
const paths = (table: Table, above = ""): [path: string, text: string][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === "string" ? [[above + key, value]] : paths(value, `${above}${key}.`),
  );
/**
 * Lists the fill-in words with their braces, repeats included: "week {b} of {a}" gives ["{a}",
 * "{b}"]. Sorting lets a translation use another word order. match returns null for a text without
 * any, hence the empty list.
 */
const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort();

// A test that fails while Welsh is set would otherwise hand Welsh to the next one. When English is
// already set, the call returns at once.
afterEach(() => Strings.setLanguage("en"));

describe("the two tables", () => {
  const welsh = new Map(paths(cy));

  test("hold the same words to fill in, each once, and no empty text", () => {
    for (const [path, text] of paths(en)) {
      // A path that Welsh lacks becomes an empty text, so the next check fails and names that
      // path.
      const translated = welsh.get(path) ?? "";
      // One check for both languages: a blank English text makes the left side empty, otherwise
      // the Welsh text decides. Text of spaces alone counts as empty.
      expect(text.trim() && translated.trim(), path).not.toBe("");
      expect(placeholders(translated), path).toEqual(placeholders(text));
      // A set drops repeats, so "{a} and {a}" gives 1 against 2 and fails. With the check above,
      // this holds for the Welsh text too.
      expect(new Set(placeholders(text)).size, path).toBe(placeholders(text).length);
    }
  });

  test("hold every group of their files: none was named twice", async () => {
    for (const [language, table] of Object.entries({ en, cy })) {
      // The keys en and cy are also the folder names, so a new file in either folder is checked
      // without being listed here.
      const files = readdirSync(`${import.meta.dirname}/${language}`).map((file) => file.replace(".ts", ""));
      const parts = await Promise.all(
        files.filter((file) => file !== "index").map((file) => import(`./${language}/${file}.ts`)),
      );
      // Repeats must stay in this list. An index that spreads two groups of the same name keeps
      // the later one without a complaint, so the table has the name once while this list has it
      // twice, and the comparison fails. It also fails for a file that the index leaves out.
      const groups = parts.flatMap((part) =>
        Object.values(part).flatMap((groups) => Object.keys(groups ?? {})),
      );
      expect(Object.keys(table).sort()).toEqual(groups.sort());
    }
  });
});

describe("a switch of the language", () => {
  test("changes every lookup from then on, and back", () => {
    expect([Strings.getLanguage(), Strings.DRAWER_HEADINGS.HOME]).toEqual(["en", "Home"]);
    Strings.setLanguage("cy");
    // The repeated call must change nothing: setLanguage returns early when the language is the
    // current one.
    Strings.setLanguage("cy");
    expect([Strings.getLanguage(), Strings.DRAWER_HEADINGS.HOME]).toEqual(["cy", "Hafan"]);
    Strings.setLanguage("en");
    expect(Strings.DRAWER_HEADINGS.HOME).toBe("Home");
  });

  test("changes only the titles of the side menu", () => {
    // A switch assigns a new array to Strings, so this variable keeps the English entries for the
    // comparison.
    const english = Strings.SIDE_MENU_ELEMENTS;
    Strings.setLanguage("cy");
    const welsh = Strings.SIDE_MENU_ELEMENTS;
    expect(welsh.map(({ title }) => title)).not.toEqual(english.map(({ title }) => title));
    // With the English titles put back by position, everything else must match: the number of
    // entries, their order and their other fields.
    expect(welsh.map((entry, place) => ({ ...entry, title: english[place]?.title }))).toEqual(english);
  });
});

// Other users' apps, saved data or other code compare these texts: rewording one breaks the feature named here.
describe.each(["en", "cy"] as const)("texts that code compares, in %s", (language) => {
  test("keep telling apart what they stand for", () => {
    Strings.setLanguage(language);
    const { EARN_MODAL } = Strings.ACHIEVEMENT_SCREEN;
    const badges = Object.entries(EARN_MODAL).filter(([key]) => key.endsWith("_BADGE"));
    // Two badges with the same title would bring the set down to 9. A further badge with its own
    // title makes it 11, so this number changes along with the table.
    expect(new Set(badges.map(([, title]) => title)).size).toBe(10);
    expect(Strings.SIDE_MENU_ELEMENTS[0]?.title).toBe(Strings.DRAWER_HEADINGS.HOME);
    expect(Strings.HEADER_TEXTS.ACTIVE).not.toBe(Strings.HEADER_TEXTS.ARCHIVED);
    expect(Strings.MESSAGE_SCREEN.LINK_COPIED_MESSAGE).not.toBe(Strings.MESSAGE_SCREEN.LINK_REMOVED_MESSAGE);
  });

  test("mark an article link in a message as all earlier messages do", () => {
    Strings.setLanguage(language);
    // The marks are written out here instead of read from the tables, so rewording a table fails
    // the test. Messages already saved hold exactly these words.
    const marks = { en: "Read this article:", cy: "Darllen yr erthygl hon:" };
    expect(Strings.VALIDATION_MESSAGES.READ_ARTICLE_TEXT).toBe(marks[language]);
  });
});

describe("formatString", () => {
  // Taken off the object on purpose or not, it is called without Strings as its this, so it must
  // not depend on it.
  const { formatString } = Strings;

  // Each row holds a name, a template, the values and the result. Inserted values are not searched
  // again, so "{b}" put in for a stays as it is, and "$&" is not read as a replacement pattern.
  // Unknown values leave a gap, which gives the two spaces in "week  of ", while 0 is a real value
  // and is printed.
  test.each<[string, string, Record<string, string | number | null | undefined>, string]>([
    ["numbers and texts", "week {a} of {b}", { a: 3, b: "10" }, "week 3 of 10"],
    ["nothing to fill", "Hello\n there ", {}, "Hello\n there "],
    ["values at both ends", "{a} and {b}", { a: "Sam", b: "Alex" }, "Sam and Alex"],
    ["a value that looks like a placeholder", "{a}{b}", { a: "{b}", b: "$&" }, "{b}$&"],
    ["a value that is not known yet", "week {a} of {b}", { a: undefined, b: null }, "week  of "],
    ["braces that hold no name", "{} { a } {a}", { a: 0 }, "{} { a } 0"],
  ])("fills %s", (_, template, values, filled) => {
    expect(formatString(template, values)).toBe(filled);
  });

  test("keeps styled values in their places, drawn inside one run of text without a complaint", async () => {
    // Typed by hand, as react-dom is installed without types.
    type Renderer = { renderToStaticMarkup(node: ReactNode): string };
    const { renderToStaticMarkup } = await vi.importActual<Renderer>("react-dom/server");
    // The spy has to be in place before rendering. React reports list children without a key
    // through console.error, and the pieces are passed as one array.
    const complaints = vi.spyOn(console, "error");
    const styled = (text: string) => createElement("b", null, text);
    const pieces = formatString("Hello {name},\nweek {week} of {total}", {
      name: styled("Sam"),
      week: 3,
      total: styled("10"),
    });
    // The exact markup shows that plain values and line breaks stay bare text, with no element
    // around them besides the two styled ones.
    expect(renderToStaticMarkup(createElement("p", null, pieces))).toBe(
      "<p>Hello <b>Sam</b>,\nweek 3 of <b>10</b></p>",
    );
    expect(complaints).not.toHaveBeenCalled();
  });
});
