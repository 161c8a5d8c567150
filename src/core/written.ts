import { useCallback, useEffect, useLayoutEffect, useRef } from "react";
import { files } from "../platform/files/files";
import { Abandoned } from "./http";
import { isRecord, jsonKind } from "./incoming";
import type { SavedForm } from "./persistence";
import { type Slice, sliceReducer } from "./remote";
import { heardBeforeLeaving } from "./running";
import { type RootState, type Thunk, useAppDispatch, useAppSelector } from "./state";

interface Text {
  /** Values of the form's fields */
  values: object;
  /** Time of the last change, in milliseconds */
  at: number;
  /** The last attempt to send these values failed. */
  hasFailed?: boolean;
}

interface WrittenState {
  /** Drafts by name. The name says what the draft belongs to. */
  texts: Readonly<Record<string, Text>>;
  /** Drafts that are being sent: the current attempt by name. */
  sending: Readonly<Record<string, object | undefined>>;
  /** Identifies the user whose drafts these are: a new object after each sign-out that deletes them. */
  writer: object;
}

interface Named {
  name: string;
}
interface Attempt extends Named {
  attempt: object;
}

const without = <Value>(members: Readonly<Record<string, Value>>, name: string) =>
  Object.fromEntries(Object.entries(members).filter(([each]) => each !== name));

const writtenReducer: Slice<WrittenState> = sliceReducer<WrittenState>(
  { texts: {}, sending: {}, writer: {} },
  {
    LOGOUT_SUCCESS: ({ keepsWritten }: { keepsWritten?: boolean }) => (keepsWritten ? {} : { writer: {} }),
    WRITTEN: ({ name, values, at }: Named & Text, { texts }) => ({
      texts: { ...texts, [name]: { values, at } },
    }),
    WRITTEN_DISCARDED: ({ name }: Named, { texts, sending }) => ({
      texts: without(texts, name),
      sending: without(sending, name),
    }),
    SENDING_BEGUN: ({ name, values, at, attempt }: Attempt & Text, { texts, sending }) => ({
      texts: { ...texts, [name]: { values, at } },
      sending: { ...sending, [name]: attempt },
    }),
    SENDING_ENDED({ name, attempt, isSent }: Attempt & { isSent: boolean }, { texts, sending }) {
      // Stale attempt: another user may have signed in and may have a draft with the same name.
      if (sending[name] !== attempt) return {};
      const unsent = { ...texts, [name]: { ...(texts[name] as Text), hasFailed: true } };
      return { sending: without(sending, name), texts: isSent ? without(texts, name) : unsent };
    },
  },
);
export default writtenReducer;

const mostKept = 100;

/** Removes picked files that no longer exist: the phone clears its cache, and app updates move files. */
const withoutLostFiles = (text: unknown) =>
  JSON.parse(JSON.stringify(text), (_, value) =>
    isRecord(value) && typeof value.url === "string" && typeof value.format === "string"
      ? files.exists(value.url)
        ? value
        : undefined
      : value,
  );

const isText = (part: unknown): part is Text =>
  isRecord(part) && isRecord(part.values) && typeof part.at === "number";

/**
 * Each draft is saved as its own part, so typing writes only that one. The oldest drafts are dropped beyond the limit.
 */
export const savedWritten: SavedForm<WrittenState> = {
  toParts: ({ texts }) => texts,
  fromParts(parts) {
    const texts = Object.entries(parts).flatMap(([name, part]) => (isText(part) ? [{ name, part }] : []));
    const newest = texts.sort((one, other) => other.part.at - one.part.at).slice(0, mostKept);
    return {
      texts: Object.fromEntries(newest.map(({ name, part }) => [name, withoutLostFiles(part)])),
      sending: {},
      writer: {},
    };
  },
  texts: ({ texts }) => texts,
};

type Changes<Values> = Partial<Values> | ((values: Values) => Partial<Values>);

const isSame = (one: object, other: object) =>
  Object.entries(one).every(([name, value]) => Object.is(value, other[name as keyof object]));

const isBlank = (value: unknown) => typeof value === "string" && value.trim() === "";

/** Whether fields were emptied and nothing was written. */
function isOnlyEmptied(values: object, initial: object): boolean {
  const changed = Object.entries(values).filter(
    ([name, value]) => !Object.is(value, initial[name as keyof object]),
  );
  return changed.length > 0 && changed.every(([, value]) => isBlank(value));
}

/** Whether there is a draft with this name. */
export const isBegun = (name: string) => (state: RootState) => state.written.texts[name] !== undefined;

/** Whether something was written or chosen. Numbers don't count: a form remembers its page. */
const holdsAnswer = (value: unknown): boolean =>
  typeof value === "boolean" ||
  (typeof value === "string" ? value.trim() !== "" : Object.values(value ?? {}).some(holdsAnswer));

/** Whether any draft would be a loss. Blank ones aren't, for example a list that was emptied. */
export const isAnyBegun = (state: RootState) =>
  Object.values(state.written.texts).some(({ values }) => holdsAnswer(values));

/** Ignores values whose type has changed since an earlier version of the app saved them. */
function valuesOf<Values extends object>(initial: Values, text: Text | undefined): Values {
  if (!text) return initial;
  const isSound = ([name, value]: [string, unknown]) => {
    const first = initial[name as keyof Values];
    return value == null || first == null || jsonKind(value) === jsonKind(first);
  };
  return { ...initial, ...Object.fromEntries(Object.entries(text.values).filter(isSound)) };
}

/** `isGivenUp`: the user had written something, so an attempt to send it is not to be retried either. */
export const discardWritten =
  <Values extends object>(name: string, initial: Values): Thunk =>
  (dispatch, getState) => {
    const isGivenUp = !isSame(valuesOf(initial, getState().written.texts[name]), initial);
    dispatch({ type: "WRITTEN_DISCARDED", name, isGivenUp });
  };

export const write =
  <Values extends object>(name: string, initial: Values, changes: Changes<Values>): Thunk =>
  (dispatch, getState) => {
    const before = valuesOf(initial, getState().written.texts[name]);
    const values = { ...before, ...(typeof changes === "function" ? changes(before) : changes) };
    dispatch(
      isSame(values, initial)
        ? discardWritten(name, initial)
        : { type: "WRITTEN", name, values, at: Date.now() },
    );
  };

/** Ignores a late change by a request that ends after its user has signed out: the drafts are somebody else's then. */
const by =
  (writer: object, change: Thunk): Thunk =>
  (dispatch, getState) => {
    if (getState().written.writer === writer) dispatch(change);
  };

export const sendWritten =
  <Values extends object, Result>(
    name: string,
    initial: Values,
    send: (values: Values) => Promise<Result>,
  ): Thunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const { texts, sending } = getState().written;
    if (sending[name]) throw new Abandoned("It is on its way already");
    const values = valuesOf(initial, texts[name]);
    const attempt = {};
    let isSent = false;
    dispatch({ type: "SENDING_BEGUN", name, values, at: Date.now(), attempt });
    try {
      const result = await heardBeforeLeaving(send(values));
      isSent = result !== false;
      return result;
    } finally {
      dispatch({ type: "SENDING_ENDED", name, attempt, isSent });
    }
  };

/**
 * Form state that is saved automatically as a draft: it survives navigation and restarts until it has been sent. `name`
 * must contain the id of a record, or else the project's id, so that drafts don't mix.
 */
export function useWritten<Values extends object>(name: string, initial: Values) {
  const dispatch = useAppDispatch();
  const writer = useAppSelector((state) => state.written.writer);
  const text = useAppSelector((state) => state.written.texts[name]);
  const isSending = useAppSelector((state) => state.written.sending[name] !== undefined);
  const values = valuesOf(initial, text);
  const latest = useRef(initial);
  useEffect(() => {
    latest.current = initial;
  });
  const change = useCallback(
    (changes: Changes<Values>) => dispatch(by(writer, write(name, latest.current, changes))),
    [dispatch, name, writer],
  );
  const discard = () => dispatch(by(writer, discardWritten(name, initial)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the form opens; while typing, a field may be empty
  useLayoutEffect(() => {
    if (!isSending && isOnlyEmptied(values, initial)) discard();
  }, [name]);
  return {
    values,
    change,
    isChanged: text !== undefined,
    discard,
    /**
     * Sends the draft, one attempt at a time even if the screen is reopened. Deletes it on success; keeps it if `how`
     * fails or resolves to `false`.
     */
    send: <Result>(how: (values: Values) => Promise<Result>) => dispatch(sendWritten(name, initial, how)),
    isSending,
    hasFailed: !isSending && text?.hasFailed === true,
    /** Props for a text field. Not editable while sending, since later changes would be lost. */
    typed: (member: TextIn<Values>) => ({
      value: values[member] as string,
      onChangeText: (typed: string) => change({ [member]: typed } as Partial<Values>),
      editable: !isSending,
    }),
  };
}

type TextIn<Values> = { [name in keyof Values]: Values[name] extends string ? name : never }[keyof Values];
