/** Returns the valid part of a value, or undefined. Null counts as missing, unless declared with `orNull`. */
export type Check<Value> = (value: unknown) => Value | undefined;
type Needed<Value> = Check<Value> & { isNeeded: true };
type Fields = Record<string, Check<unknown>>;

/** The type that a declaration describes: `interface Thread extends Of<typeof threads> {}`. */
export type Of<Declaration> = Declaration extends Check<infer Value> ? Value : never;
type NeededIn<All> = { [name in keyof All]: All[name] extends Needed<unknown> ? name : never }[keyof All];
type RecordOf<All> = { [name in keyof Pick<All, NeededIn<All>>]: Of<All[name]> } & {
  [name in keyof Omit<All, NeededIn<All>>]?: Of<All[name]>;
} & Declared extends infer Both
  ? { [name in keyof Both]: Both[name] }
  : never;

declare const isDeclared: unique symbol;
/** Brand of declared types. Documents accept no others, so that no unchecked field is used. */
export interface Declared {
  readonly [isDeclared]?: true;
}

const only =
  <Value>(isSound: (value: unknown) => boolean): Check<Value> =>
  (value) =>
    isSound(value) ? (value as Value) : undefined;

export const text: Check<string> = (value) =>
  typeof value === "string" ? value : typeof value === "number" ? String(value) : undefined;
export const number: Check<number> = (value) => {
  const read = typeof value === "string" && /^-?\d+(\.\d+)?$/.test(value) ? Number(value) : value;
  return typeof read === "number" ? read : undefined;
};
export const time = only<string>((value) => typeof value === "string" && !Number.isNaN(Date.parse(value)));
export const flag: Check<boolean> = (value) => {
  if (typeof value === "boolean") return value;
  if (value === 1 || value === "true") return true;
  return value === 0 || value === "false" ? false : undefined;
};
export const oneOf = <const Word extends string>(...words: Word[]) =>
  only<Word>((value) => words.includes(value as Word));
export const orNull =
  <Value>(check: Check<Value>): Check<Value | null> =>
  (value) =>
    value === null ? null : check(value);
/** The first check that accepts the value wins. */
export const either =
  <One, Other>(one: Check<One>, other: Check<Other>): Check<One | Other> =>
  (value) =>
    one(value) ?? other(value);

/** A record without this field is invalid and is removed from its list. */
export const needed = <Value>(check: Check<Value>): Needed<Value> =>
  Object.assign((value: unknown) => check(value), { isNeeded: true as const });

/**
 * Removes invalid entries. If all were invalid, the list is missing rather than empty: empty would mean "no records".
 */
export const list =
  <Entry>(check: Check<Entry>): Check<Entry[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const sound = value.map((entry) => check(entry));
    if (sound.every((entry, place) => entry === value[place] && entry !== undefined)) return value;
    const rest = sound.filter((entry) => entry !== undefined);
    return rest.length > 0 ? rest : undefined;
  };

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** An object with arbitrary keys and values of one kind. Invalid values are removed. */
export const dictionary =
  <Value>(check: Check<Value>): Check<Record<string, Value>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    for (const [name, member] of Object.entries(value)) {
      const sound = check(member);
      if (sound === undefined) delete value[name];
      else if (sound !== member) value[name] = sound;
    }
    return value as Record<string, Value>;
  };

/** Like `typeof`, but tells lists and null from objects. */
export const jsonKind = (value: unknown) =>
  Array.isArray(value) ? "list" : value === null ? "nothing" : isRecord(value) ? "record" : typeof value;

const told = new Set<string>();
/** Logs only the kind of the value: the value itself may be private. */
function tellDevelopers(field: string, came: unknown) {
  if (!__DEV__ || told.has(field)) return;
  told.add(field);
  // biome-ignore lint/suspicious/noConsole: a field that disappears silently is hard to debug
  console.warn(`${field} is not as declared: ${jsonKind(came)}`);
}

/**
 * Checks the declared fields and leaves the others as they are. Mutates its argument: pass only freshly parsed JSON.
 */
export function record<All extends Fields>(name: string, fields: All): Check<RecordOf<All>> {
  const checks = Object.entries(fields).map(([field, check]) => ({
    field,
    check,
    isNeeded: "isNeeded" in check,
  }));
  return (value) => {
    if (!isRecord(value)) return undefined;
    for (const { field, check, isNeeded } of checks) {
      const member = value[field];
      if (member === undefined && !isNeeded) continue;
      const sound = check(member);
      const isUseless = isNeeded && sound === undefined;
      // Null for an optional field is normal and needs no warning.
      if (isUseless || (sound !== member && member !== null)) tellDevelopers(`${name}.${field}`, member);
      if (sound !== member) value[field] = sound;
      if (isUseless) return undefined;
    }
    return value as RecordOf<All>;
  };
}
