import type { Check } from "./declared";
import { type Kind, kindOf } from "./kinds";

type Record = { [name: string]: unknown };

const isObject = (value: unknown): value is object => typeof value === "object" && value !== null;
const isRecord = (value: unknown) => isObject(value) && !Array.isArray(value);
const isThere = (value: unknown) => value !== null && value !== undefined;

/** The same list without the entries that don't belong there. One without any other is not an empty list. */
function only(belongs: (entry: unknown) => boolean, list: unknown): unknown {
  if (!Array.isArray(list)) return undefined;
  if (list.every(belongs)) return list;
  return list.some(belongs) ? list.filter(belongs) : undefined;
}

const asText = (value: unknown) =>
  typeof value === "string" ? value : typeof value === "number" ? String(value) : undefined;

/** The value where it is of the kind, what can be saved of it, or nothing. */
const fitting: { [kind in Kind]: (value: unknown) => unknown } = {
  text: asText,
  time: asText,
  number: (value) => (typeof value === "number" ? value : undefined),
  record: (value) => (isRecord(value) ? value : undefined),
  records: (value) => only(isRecord, value),
  "record or records": (value) => (isRecord(value) ? value : only(isRecord, value)),
  texts: (value) => only((entry) => typeof entry === "string", value),
  list: (value) => only(isThere, value),
  any: (value) => (Array.isArray(value) ? only(isThere, value) : value),
};

/** Where null has a meaning of its own: something hasn't happened yet, or there is nothing. */
const sayNothing = new Set<Kind>(["time", "record or records"]);

const declared = new Map<unknown, Check<object>>();

/** From now on the attributes of these types are what their declarations say; those of others are guessed. */
export function declareRecords(records: { [type: string]: Check<object> }) {
  for (const [type, check] of Object.entries(records)) declared.set(type, check);
}

// No document of the service comes near it, and what reads them must not run out of stack.
const deepest = 24;

/** Fields that aren't declared may hold anything, but nothing endless. */
function cutOff(value: object, depth: number) {
  for (const [name, member] of Object.entries(value)) {
    if (!isObject(member)) continue;
    if (depth < deepest) cutOff(member, depth + 1);
    else (value as Record)[name] = undefined;
  }
}

function visit(value: object, depth: number) {
  if (Array.isArray(value)) {
    if (depth > deepest) value.length = 0;
    for (const entry of value) if (isObject(entry)) visit(entry, depth + 1);
    return;
  }
  const record = value as Record;
  const check = "attributes" in record ? declared.get(record.type) : undefined;
  for (const name in record) {
    const member = record[name];
    if (check && name === "attributes") {
      const sound = check(member);
      if (sound !== member) record[name] = sound;
      if (sound) cutOff(sound, depth + 1);
      continue;
    }
    const kind = kindOf(name);
    // Nearly every member is as it should be; the rest may take its time.
    if (kind === "any" && !isObject(member)) continue;
    if (typeof member === "string" && (kind === "text" || kind === "time")) continue;
    if (member === null && sayNothing.has(kind)) continue;
    const sound = depth < deepest || !isObject(member) ? fitting[kind](member) : undefined;
    // Taking a member away would make the record slower to read.
    if (sound !== member) record[name] = sound;
    if (isObject(sound)) visit(sound, depth + 1);
  }
}

/**
 * Makes what has just come from outside hold what its types promise: texts are texts, lists are lists, records
 * are records, and what can't be saved is missing. To be used on freshly read JSON, which nobody else holds yet:
 * it is changed in its place, since documents can have thousands of records.
 */
export function cleaned<Value>(value: Value): Value {
  const sound = fitting.any(value) as Value;
  if (isObject(sound)) visit(sound, 0);
  return sound;
}
