export interface Question {
  title: string;
  text: string;
  confirmText: string;
  /** Default: "Cancel" */
  cancelText?: string;
}
export type Asked = Question & { answer: (isConfirmed: boolean) => void };

// While no view can show the question, the answer is "no".
const nobody = ({ answer }: Asked) => answer(false);
let ask = nobody;
let before: Promise<unknown> = Promise.resolve();

/** Shows a confirmation dialog above all screens. Questions are queued, one at a time. */
export function confirm(question: Question): Promise<boolean> {
  const answered = before.then(() => new Promise<boolean>((answer) => ask({ ...question, answer })));
  before = answered;
  return answered;
}

/**
 * Registers the view that shows the questions. The cleanup function declines the open question: Android can destroy and
 * recreate all views while the JavaScript keeps running.
 */
export function onConfirm(how: (asked: Asked) => void): () => void {
  let decline = () => {};
  ask = (asked) => {
    decline = () => asked.answer(false);
    how(asked);
  };
  return () => {
    ask = nobody;
    decline();
  };
}
