import { type MessageChoice, mayHaveArrived } from "../http/failure";
import { errorHandler } from "../messages/errorHandler";
import type { Thunk } from "../state";

/**
 * For what must not be there twice. Whoever sends the same content again before the answer has come waits for that
 * answer. When it was lost, the next try first looks whether the server has it by now: `find` gives what stands for it
 * then, or nothing. `message`: how the user hears that this look has failed, unless the caller says it.
 */
export function madeOnce<Content, Made>(
  make: (content: Content) => Thunk<Promise<Made>>,
  find: (content: Content) => Thunk<Promise<NoInfer<Made> | undefined>>,
  message?: MessageChoice,
): (content: Content) => Thunk<Promise<Made>> {
  const inDoubt = new Set<string>();
  const underWay = new Map<string, Promise<Made>>();
  const attempt =
    (content: Content, key: string): Thunk<Promise<Made>> =>
    async (dispatch) => {
      if (inDoubt.has(key)) {
        const found = await dispatch(find(content)).catch((reason) => {
          const text = message?.(reason);
          if (text) dispatch(errorHandler(text));
          throw reason;
        });
        inDoubt.delete(key);
        if (found !== undefined) return found;
      }
      try {
        return await dispatch(make(content));
      } catch (reason) {
        if (mayHaveArrived(reason)) inDoubt.add(key);
        throw reason;
      }
    };
  return (content) => (dispatch) => {
    const key = JSON.stringify(content);
    const making = underWay.get(key) ?? dispatch(attempt(content, key)).finally(() => underWay.delete(key));
    underWay.set(key, making);
    return making;
  };
}
