import type { App } from "./app.ts";

/** What only these people's homes say, in both languages. */
const words = {
  Mia: "been where you are",
  Max: /Thank you for being a mentor|Diolch am fod yn fentor/,
};

export const homeOf = ({ page }: App, person: keyof typeof words) => page.getByText(words[person]);
