import { describe, expect, test } from "vitest";
import { type HtmlNode, readHtml, truncate } from "./document";
import { plainText } from "./plainText";

/** Serialises the nodes, for readable comparisons. */
const markup = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => (typeof node === "string" ? node : `<${node.tag}>${markup(node.children)}</${node.tag}>`))
    .join("");

describe("HTML cut after so many characters of text", () => {
  test.each([
    ["Hello <b>world</b>again and again", 10, "Hello <b>worl...</b>"],
    ["Hello", 5, "Hello"],
    ["Hello <i>you</i>", 6, "Hello ..."],
    ["<p>One</p>\n\n<p>Two</p><img>", 4, "<p>One</p> ..."],
    ["a  <b> b</b><!-- no --><script>no()</script><style>no</style> c", 5, "a <b>b</b> c"],
    ["👩‍🎓👍🏽🏴󠁧󠁢󠁷󠁬󠁳󠁿🇮🇪é", 3, "👩‍🎓👍🏽🏴󠁧󠁢󠁷󠁬󠁳󠁿..."],
    ["🇮🇪🇬🇧❤️", 2, "🇮🇪🇬🇧..."],
    ["<ul><li>First</li><li>Second</li></ul>", 7, "<ul><li>First</li><li>Se...</li></ul>"],
  ])("%j at %i", (html, limit, expected) => {
    expect(markup(truncate(readHtml(html), limit))).toBe(expected);
  });

  test("what is nested beyond all reason keeps its words, not its boxes", () => {
    const nodes = readHtml(`<p>I ${"<div>".repeat(10_000)}agree <b>to</b> this`);
    expect(markup(nodes)).toMatch(/^<p>I <\/p>(<div>){32}agree to this(<\/div>){32}$/);
  });

  test("broken markup and entities are read as a browser would", () => {
    expect(markup(readHtml("  <p>Fish &amp; chips &lt;3 <b>now  "))).toBe(
      "<p>Fish & chips <3 <b>now</b></p>",
    );
  });
});

test.each([
  [
    "<p>You&#39;re &quot;<b>very</b>&quot; good</p>\n<p>at<br>this</p>",
    undefined,
    'You\'re "very" good\nat\nthis',
  ],
  ["<div><ul><li>One</li><li>Two</li></ul></div>Three", undefined, "One\nTwo\nThree"],
  ["<p>Fish &amp; chips</p>", 6, "Fish &..."],
  [null, 3, ""],
])("%j as plain text", (html, limit, text) => {
  expect(plainText(html, limit)).toBe(text);
});
