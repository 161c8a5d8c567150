import { useEffect, useState } from "react";
import { type ActionSheet, type Question, Sheet } from "./Sheet";

export type { ActionSheet };

let ask: (question: Question) => void = () => undefined;

/** Offers a few ways to go on, at the bottom of the screen; gives the place of the chosen one. */
export const chooseFrom = (sheet: ActionSheet) => new Promise<number>((answer) => ask({ ...sheet, answer }));

/** Draws what `chooseFrom` asks. */
export function ActionSheets() {
  const [question, setQuestion] = useState<Question | null>(null);
  useEffect(() => {
    ask = setQuestion;
  }, []);
  return question && <Sheet {...question} close={() => setQuestion(null)} />;
}
