import { useCallback, useEffect, useRef } from "react";
import { files } from "../platform/files/files";
import { Abandoned } from "./http";
import { isRecord, jsonKind } from "./incoming";
import type { SavedForm } from "./persistence";
import { type Slice, sliceReducer } from "./remote";
import { heardBeforeSwitch } from "./running";
import { type RootState, type Thunk, useAppDispatch, useAppSelector } from "./state";

interface Text {
  /** The fields of its form. */
  values: object;
  /** When it was last changed. */
  at: number;
  /** It couldn't be sent as it stands here. */
  hasFailed?: boolean;
}

interface WrittenState {
  /** What is still being written, by what it is for. */
  texts: Readonly<Record<string, Text>>;
  /** What is on its way to the server, by the same names: the attempt that sends it. */
  sending: Readonly<Record<string, object | undefined>>;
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
  { texts: {}, sending: {} },
  {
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
      // Another user may be signed in by now, and write under the same name.
      if (sending[name] !== attempt) return {};
      const unsent = { ...texts, [name]: { ...(texts[name] as Text), hasFailed: true } };
      return { sending: without(sending, name), texts: isSent ? without(texts, name) : unsent };
    },
  },
);
export default writtenReducer;

const mostKept = 100;

/** The phone clears copies of picked files when it needs room, and an update of the app moves them. */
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

/** Each text is a part of its own: a letter writes no other one. The oldest go, whose subject may be gone as well. */
export const savedWritten: SavedForm<WrittenState> = {
  toParts: ({ texts }) => texts,
  fromParts(parts) {
    const texts = Object.entries(parts).flatMap(([name, part]) => (isText(part) ? [{ name, part }] : []));
    const newest = texts.sort((one, other) => other.part.at - one.part.at).slice(0, mostKept);
    return {
      texts: Object.fromEntries(newest.map(({ name, part }) => [name, withoutLostFiles(part)])),
      sending: {},
    };
  },
  texts: ({ texts }) => texts,
};

type Changes<Values> = Partial<Values> | ((values: Values) => Partial<Values>);

const isSame = (one: object, other: object) =>
  Object.entries(one).every(([name, value]) => Object.is(value, other[name as keyof object]));

/** Whether something is kept under this name. */
export const isBegun = (name: string) => (state: RootState) => state.written.texts[name] !== undefined;

/** What stands in the form. An earlier version of the app may have kept a field in another form, or not at all. */
function valuesOf<Values extends object>(initial: Values, text: Text | undefined): Values {
  if (!text) return initial;
  const isSound = ([name, value]: [string, unknown]) => {
    const first = initial[name as keyof Values];
    return value == null || first == null || jsonKind(value) === jsonKind(first);
  };
  return { ...initial, ...Object.fromEntries(Object.entries(text.values).filter(isSound)) };
}

export const write =
  <Values extends object>(name: string, initial: Values, changes: Changes<Values>): Thunk =>
  (dispatch, getState) => {
    const before = valuesOf(initial, getState().written.texts[name]);
    const values = { ...before, ...(typeof changes === "function" ? changes(before) : changes) };
    dispatch(
      isSame(values, initial)
        ? { type: "WRITTEN_DISCARDED", name }
        : { type: "WRITTEN", name, values, at: Date.now() },
    );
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
      const result = await heardBeforeSwitch(send(values));
      isSent = result !== false;
      return result;
    } finally {
      dispatch({ type: "SENDING_ENDED", name, attempt, isSent });
    }
  };

/**
 * For everything that a user writes. It is kept by itself, whatever leads away from the page or ends the app, and
 * found again wherever the same `name` is asked for, until it has been sent. Where a name doesn't hold the id of a
 * record, it has to hold the project's.
 */
export function useWritten<Values extends object>(name: string, initial: Values) {
  const dispatch = useAppDispatch();
  const text = useAppSelector((state) => state.written.texts[name]);
  const isSending = useAppSelector((state) => state.written.sending[name] !== undefined);
  const values = valuesOf(initial, text);
  const latest = useRef(initial);
  useEffect(() => {
    latest.current = initial;
  });
  const change = useCallback(
    (changes: Changes<Values>) => dispatch(write(name, latest.current, changes)),
    [dispatch, name],
  );
  return {
    values,
    change,
    isChanged: text !== undefined,
    discard: () => void dispatch({ type: "WRITTEN_DISCARDED", name }),
    /**
     * Runs once at a time, also for whoever opens the page anew meanwhile. What has arrived is gone from here; after
     * `false`, or a failure, it stays.
     */
    send: <Result>(how: (values: Values) => Promise<Result>) => dispatch(sendWritten(name, initial, how)),
    isSending,
    hasFailed: !isSending && text?.hasFailed === true,
    /** For the field of one text: nothing can be typed while it is on its way, which would be lost. */
    typed: (member: TextIn<Values>) => ({
      value: values[member] as string,
      onChangeText: (typed: string) => change({ [member]: typed } as Partial<Values>),
      editable: !isSending,
    }),
  };
}

type TextIn<Values> = { [name in keyof Values]: Values[name] extends string ? name : never }[keyof Values];
