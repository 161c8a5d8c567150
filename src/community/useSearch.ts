import { useState } from "react";
import { errorHandler } from "../core/messages";
import { useAppDispatch } from "../core/state";
import { Strings } from "../core/texts";
import { attempt } from "./rights";

/** Normalises whitespace. */
export const searchedWords = (typed: string) => typed.trim().replace(/\s+/g, " ");

/**
 * Search state of a page. The text applies once it is submitted; without one, the page shows everything. `again`
 * repeats the search for an unchanged text.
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
