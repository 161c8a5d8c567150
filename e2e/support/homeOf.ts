import type { App } from "./app.ts";

/** Texts that only appear on the home screens of these people, in both languages. */
const words = {
  Mia: "been where you are",
  Max: /Thank you for being a mentor|Diolch am fod yn fentor/,
};

export const homeOf = ({ page }: App, person: keyof typeof words) => page.getByText(words[person]);
