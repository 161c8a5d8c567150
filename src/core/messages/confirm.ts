export interface Question {
  title: string;
  text: string;
  confirmText: string;
  /** "Cancel" when not given. */
  cancelText?: string;
}
export type Asked = Question & { answer: (isConfirmed: boolean) => void };

// Where nobody can be asked, nothing is confirmed.
const nobody = ({ answer }: Asked) => answer(false);
let ask = nobody;
let before: Promise<unknown> = Promise.resolve();

/** Asks from anywhere, above every screen, before something is lost; one question after the other. */
export function confirm(question: Question): Promise<boolean> {
  const answered = before.then(() => new Promise<boolean>((answer) => ask({ ...question, answer })));
  before = answered;
  return answered;
}

/**
 * For the one view that draws the questions. Gives the way to stop, which declines the open one: Android can take all
 * screens down and set them up anew while the app's code runs on.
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
