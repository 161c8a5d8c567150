import { bilingualLabel } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { ComparedAnswer, ProposedMentor } from "../records";

/** The server sends a single answer with or without a list around it. */
const answers = (answer: ComparedAnswer | null | undefined) =>
  [(answer?.answer_type === "choice" ? answer.choice : answer?.choices) ?? []].flat().map(String);

/** The questions that mentee and mentor answered alike, in the user's language. */
export function commonAnswers({ data }: ProposedMentor, isMultilingual: boolean) {
  return (data ?? []).flatMap(({ question, answers: given }) => {
    const theirs = answers(given?.mentor).map((answer) => answer.toLowerCase());
    const common = answers(given?.mentee).filter((answer) => theirs.includes(answer.toLowerCase()));
    // Bilingual forms have the English question in the description field.
    const isEnglish = isMultilingual && Strings.getLanguage() === "en";
    const text = (isEnglish && question?.description) || question?.title || "";
    const shown = (answer: string) => bilingualLabel(answer, isMultilingual);
    return common.length > 0 ? [{ question: text, answers: common.map(shown) }] : [];
  });
}
