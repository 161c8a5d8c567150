import type { ReactNode } from "react";
import { Strong } from "../components";
import { Strings } from "../core/texts";

type Fills = Record<string, ReactNode>;

/**
 * The texts of a group in order, with their placeholders filled in. `differing` overrides the values for single texts.
 */
const filled = (texts: object, fills: Fills, differing: Record<number, Fills>): ReactNode[] =>
  Object.values(texts).map((text: string, place) =>
    Strings.formatString(text, { ...fills, ...differing[place] }),
  );

const stressed = (word: string) => <Strong>{word}</Strong>;
const words: Fills = {
  program_name: stressed("Tavora Mentoring Project"),
  steps: stressed("steps"),
  step: stressed("step"),
  tasks: stressed("tasks"),
  task: stressed("task"),
};

/** The buddy's tips for a page of goals. They differ for mentors. */
export function goalTips(page: "personal" | "programme", owner: string, isMentor: boolean): ReactNode[] {
  const name = owner || "User";
  const fills = { ...words, mentee_name: name, first_name: `${name},` };
  const buddy = Strings.TAVORA_BUDDY;
  if (page === "personal") {
    const texts = isMentor ? buddy.MENTOR_PERSONAL_GOALS : buddy.MENTEE_PERSONAL_GOALS;
    return filled(texts, fills, { 0: { step: words.steps } });
  }
  return isMentor
    ? filled(buddy.MENTOR_PROGRAMME_GOALS, fills, { 1: { mentee_name: `${name}, ` } })
    : filled(buddy.MENTEE_PROGRAMME_GOALS, fills, {});
}
