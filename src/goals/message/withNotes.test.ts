import { expect, test } from "vitest";
import { withNotes } from "./withNotes";

test.each([
  ["another note", "Hey,\n\nI cried", ["I cried"], ["I ran"], "Hey,\n \nI ran"],
  ["the first of two", "Hey,\n\nI cried\n \nI ran", ["I cried", "I ran"], ["I ran"], "Hey,\n\nI ran"],
  ["own words behind it", "Hey,\n\nI cried Bye!", ["I cried"], [], "Hey,\n\nBye!"],
  ["no greeting", "I cried\nBye!", ["I cried"], [], "Bye!"],
  ["one begins the other", "Hey,\nI ran\n \nI ran off", ["I ran", "I ran off"], [], "Hey,"],
  ["edited, still ticked", "Hey,\n\nI was sad", ["I cried"], ["I cried"], "Hey,\n\nI was sad"],
  ["edited, unticked", "Hey,\n\nI often cried", ["I cried"], ["I ran"], undefined],
  ["edited beside its like", "Hey,\nI run\n \nI ran off", ["I ran", "I ran off"], ["I ran off"], undefined],
])("a message follows the ticked notes: %s", (_, text, held, chosen, expected) => {
  expect(withNotes(text, held, chosen)).toBe(expected);
});
