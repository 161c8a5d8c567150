import { useEffect, useState } from "react";
import { ConfirmDialog } from "./ConfirmDialog";

interface Question {
  title: string;
  text: string;
  confirmText: string;
  /** "Cancel" when not given. */
  cancelText?: string;
}
type Asked = Question & { answer: (isConfirmed: boolean) => void };

// Where nobody can be asked, nothing is confirmed.
let ask = ({ answer }: Asked) => answer(false);

/** Asks from anywhere, above every screen, before something is lost. */
export const confirm = (question: Question) => new Promise<boolean>((answer) => ask({ ...question, answer }));

/** Draws what `confirm` asks. */
export function Confirmations() {
  const [asked, setAsked] = useState<Asked | null>(null);
  useEffect(() => {
    ask = setAsked;
  }, []);
  if (!asked) return null;
  const { answer, ...question } = asked;
  const close = (isConfirmed: boolean) => () => {
    setAsked(null);
    answer(isConfirmed);
  };
  return <ConfirmDialog visible above {...question} onConfirm={close(true)} onCancel={close(false)} />;
}
