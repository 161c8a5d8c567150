import { useState } from "react";
import { errorHandler } from "../core/messages";
import { useAppDispatch } from "../core/state";
import { Strings } from "../core/texts";
import { attempt } from "./rights";

/** What is looked for when this was typed. */
export const searchedWords = (typed: string) => typed.trim().replace(/\s+/g, " ");

/**
 * The search of a page, whose words count once they are sent. Without any, the page shows all it has. `again` looks
 * for the same words once more.
 */
export function useSearch(act: "searchInTopic" | "searchInThread", again: () => unknown) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState("");
  const [words, setWords] = useState("");
  const onChangeText = (typed: string) => {
    setText(typed);
    if (typed === "") setWords("");
  };
  const clear = () => onChangeText("");
  function search() {
    const wanted = searchedWords(text);
    if (wanted && wanted === words) return again();
    if (wanted) return setWords(wanted);
    dispatch(errorHandler(Strings.VALIDATION_MESSAGES.PLEASE_ENTER_SOME_TEXT));
    clear();
  }
  return {
    words,
    clear,
    field: { text, onChangeText, onClear: clear, onSearch: () => dispatch(attempt(act, search)) },
  };
}
