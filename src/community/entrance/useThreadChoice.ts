import { useCallback, useState } from "react";
import { errorHandler } from "../../core/messages";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { attempt } from "../rights";
import { getSearchedThreadsData } from "../threads";
import { allActive, searchFor, type ThreadChoice } from "./threadChoice";

/** The Threads tab's state. Kept in the parent, as the tab unmounts. */
export function useThreadChoice() {
  const dispatch = useAppDispatch();
  const [choice, setChoice] = useState(allActive);
  const reset = useCallback(() => setChoice(allActive), []);
  const search = () => {
    const wanted = searchFor(choice);
    if (wanted) {
      dispatch(getSearchedThreadsData(wanted));
      setChoice({ ...choice, shown: wanted });
    } else {
      dispatch(errorHandler(Strings.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT));
      reset();
    }
  };
  return {
    choice,
    change: (changes: (choice: ThreadChoice) => ThreadChoice) => setChoice(changes),
    reset,
    search: () => dispatch(attempt("searchThreads", search)),
  };
}
export type ThreadChooser = ReturnType<typeof useThreadChoice>;
