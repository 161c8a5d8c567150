import { type MessageChoice, mayHaveArrived } from "../http/failure";
import { errorHandler } from "../messages/errorHandler";
import type { Thunk } from "../state";

/**
 * For what must not be there twice. When the answer to a try was lost, the next one with the same content first looks
 * whether the server has it by now: `find` gives what stands for it then, or nothing. `message`: how the user hears
 * that this look has failed, unless the caller says it.
 */
export function madeOnce<Content, Made>(
  make: (content: Content) => Thunk<Promise<Made>>,
  find: (content: Content) => Thunk<Promise<NoInfer<Made> | undefined>>,
  message?: MessageChoice,
): (content: Content) => Thunk<Promise<Made>> {
  const inDoubt = new Set<string>();
  return (content) => async (dispatch) => {
    const key = JSON.stringify(content);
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
}
