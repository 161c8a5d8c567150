import { useEffect, useState } from "react";
import { type ActionSheet, type Question, Sheet } from "./Sheet";

export type { ActionSheet };

let ask: (question: Question) => void = () => undefined;

/** Opens an action sheet. Resolves to the index of the chosen option. */
export const chooseFrom = (sheet: ActionSheet) => new Promise<number>((answer) => ask({ ...sheet, answer }));

/** Renders the sheets opened by `chooseFrom`. */
export function ActionSheets() {
  const [question, setQuestion] = useState<Question | null>(null);
  useEffect(() => {
    ask = setQuestion;
  }, []);
  return question && <Sheet {...question} close={() => setQuestion(null)} />;
}
