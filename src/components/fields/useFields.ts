import { useEffect, useRef, useState } from "react";
import { errorEntries, isFailure } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { useLanguage } from "../../core/texts";

interface Focusable {
  focus: () => void;
}

/** Connects a field to its form: `<Input {...field("postcode")} />`. */
export interface FieldOfForm {
  inputRef: (view: Focusable | null) => void;
  fault?: string;
}

export interface Fault<Name> {
  field: Name;
  text: string;
}

/** A validation error from the server, as opposed to a lost connection or a server error. */
const isRefusal = (reason: unknown) =>
  isFailure(reason) && (reason.status ?? 500) < 500 && errorEntries(reason).length > 0;

/**
 * Validation errors of a form's fields. An invalid field gets the focus after the message is dismissed and stays marked
 * until its value or the language changes.
 */
export function useFields<Values extends object>(values: Values) {
  type Name = keyof Values;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const message = useAppSelector((state) => state.errorHandler.error);
  const views = useRef(new Map<Name, Focusable | null>());
  const [fault, setFault] = useState<(Fault<Name> & { value: unknown; language: string }) | null>(null);
  const refused = useRef<Name>(undefined);
  const focus = (name: Name) => views.current.get(name)?.focus();
  const mark = ({ field, text }: Fault<Name>, value: Values[Name] = values[field]) => {
    refused.current = field;
    setFault({ field, text, value, language });
  };

  useEffect(() => {
    if (message || refused.current === undefined) return;
    views.current.get(refused.current)?.focus();
    refused.current = undefined;
  }, [message]);

  return {
    field: (name: Name): FieldOfForm => ({
      inputRef: (view) => void views.current.set(name, view),
      fault:
        fault?.field === name && fault.value === values[name] && fault.language === language
          ? fault.text
          : undefined,
    }),
    /** For the previous field: the keyboard's "next" key moves the focus to this one. */
    leadsTo: (name: Name) =>
      ({ returnKeyType: "next", submitBehavior: "submit", onSubmitEditing: () => focus(name) }) as const,
    /** `value`: the field's new value, if the form has just changed it. The mark would go at once otherwise. */
    refuse(found: Fault<Name>, value?: Values[Name]) {
      mark(found, value);
      dispatch(errorHandler(found.text));
    },
    /**
     * For requests that can only be rejected because of this field: `dispatch(look(code)).catch(refusedFor("code"))`.
     */
    refusedFor: (field: Name) => (reason: unknown) =>
      dispatch((_, getState) => {
        const text = getState().errorHandler.error;
        if (text && isRefusal(reason)) mark({ field, text });
      }),
  };
}
