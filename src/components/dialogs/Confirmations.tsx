/*
 * Holds the current question from `onConfirm` in state and passes the user's choice to its
 * `answer`.
 */
import { useEffect, useState } from "react";
import { type Asked, onConfirm } from "../../core/messages";
import { ConfirmDialog } from "./ConfirmDialog";

/** Renders the questions asked by `confirm`. */
export function Confirmations() {
  const [asked, setAsked] = useState<Asked | null>(null);
  useEffect(() => onConfirm(setAsked), []);
  if (!asked) return null;
  const { answer, ...question } = asked;
  const close = (isConfirmed: boolean) => () => {
    // Clears first, so that a follow-up question asked within `answer` isn't wiped.
    setAsked(null);
    answer(isConfirmed);
  };
  return <ConfirmDialog visible above {...question} onConfirm={close(true)} onCancel={close(false)} />;
}
