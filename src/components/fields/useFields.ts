import { useEffect, useRef, useState } from "react";
import { errorEntries, isFailure } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { useAppDispatch, useAppSelector } from "../../core/state";

interface Focusable {
  focus: () => void;
}

/** What a field has to know of its form: `<Input {...field("postcode")} />`. */
export interface FieldOfForm {
  inputRef: (view: Focusable | null) => void;
  fault?: string;
}

/** What is wrong with a form, and where. */
export interface Fault<Name> {
  field: Name;
  text: string;
}

/** The server's own word on what it was sent, other than a lost connection or a server in trouble. */
const isRefusal = (reason: unknown) =>
  isFailure(reason) && (reason.status ?? 500) < 500 && errorEntries(reason).length > 0;

/**
 * The fields of a form, by the names of their values. A refused field is named in the message dialog, has the
 * focus when that closes, and stays marked until its value changes.
 */
export function useFields<Values extends object>(values: Values) {
  type Name = keyof Values;
  const dispatch = useAppDispatch();
  const message = useAppSelector((state) => state.errorHandler.error);
  const views = useRef(new Map<Name, Focusable | null>());
  const [fault, setFault] = useState<(Fault<Name> & { value: unknown }) | null>(null);
  const refused = useRef<Name>(undefined);
  const focus = (name: Name) => views.current.get(name)?.focus();
  const mark = ({ field, text }: Fault<Name>) => {
    refused.current = field;
    setFault({ field, text, value: values[field] });
  };

  useEffect(() => {
    if (message || refused.current === undefined) return;
    views.current.get(refused.current)?.focus();
    refused.current = undefined;
  }, [message]);

  return {
    field: (name: Name): FieldOfForm => ({
      inputRef: (view) => void views.current.set(name, view),
      fault: fault?.field === name && fault.value === values[name] ? fault.text : undefined,
    }),
    /** For a line of text from which the keyboard's own key leads to this field. */
    leadsTo: (name: Name) =>
      ({ returnKeyType: "next", submitBehavior: "submit", onSubmitEditing: () => focus(name) }) as const,
    refuse(found: Fault<Name>) {
      mark(found);
      dispatch(errorHandler(found.text));
    },
    /** For requests that can only be refused for this field: `dispatch(look(code)).catch(refusedFor("code"))`. */
    refusedFor: (field: Name) => (reason: unknown) =>
      dispatch((_, getState) => {
        const text = getState().errorHandler.error;
        if (text && isRefusal(reason)) mark({ field, text });
      }),
  };
}
