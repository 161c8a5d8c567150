import { type Check, isRecord, list, record, text } from "./declared";

const declared = new Map<unknown, Check<object>>();

/** What the attributes of these types hold from now on. */
export function declareRecords(records: { [type: string]: Check<object> }) {
  for (const [type, check] of Object.entries(records)) declared.set(type, check);
}

const anyRecord: Check<Record<string, unknown>> = (value) => (isRecord(value) ? value : undefined);
const records = list(anyRecord);

/** What all documents are made of, wherever they stand: in replies, in saved state, in live messages. */
const ofDocuments: { [name: string]: Check<unknown> | undefined } = {
  // Null says that there is nothing, which a missing list does not say.
  data: (value) => (value === null || isRecord(value) ? value : records(value)),
  included: records,
  errors: records,
  meta: record("meta", { record_count: (value) => (typeof value === "number" ? value : undefined) }),
};
const resource = record("record", {
  id: text,
  type: text,
  attributes: anyRecord,
  relationships: anyRecord,
  links: anyRecord,
});

// No document of the service comes near it, and what reads them must not run out of stack.
const deepest = 24;

const isObject = (value: unknown): value is object => typeof value === "object" && value !== null;

/** Fields that aren't declared may hold anything, but nothing endless. */
function cutOff(value: object, depth: number) {
  for (const [name, member] of Object.entries(value)) {
    if (!isObject(member)) continue;
    if (depth < deepest) cutOff(member, depth + 1);
    else (value as Record<string, unknown>)[name] = undefined;
  }
}

function visit(value: object, depth: number) {
  if (Array.isArray(value)) {
    if (depth > deepest) value.length = 0;
    for (const entry of value) if (isObject(entry)) visit(entry, depth + 1);
    return;
  }
  const members = value as Record<string, unknown>;
  if ("attributes" in members) {
    resource(members);
    const attributes = members.attributes as object | undefined;
    if (attributes) cutOff(attributes, depth + 1);
    if (attributes) members.attributes = declared.get(members.type)?.(attributes) ?? attributes;
    if (members.relationships) visit(members.relationships as object, depth + 1);
    return;
  }
  for (const name in members) {
    const check = ofDocuments[name];
    const member = members[name];
    const sound = check ? check(member) : member;
    const kept = isObject(sound) && depth >= deepest ? undefined : sound;
    // Taking a member away would make the record slower to read.
    if (kept !== member) members[name] = kept;
    if (isObject(kept)) visit(kept, depth + 1);
  }
}

/**
 * Makes a document that has just come from outside hold what its types promise, and what can't be saved is missing.
 * To be used on freshly read JSON, which nobody else holds yet: it is changed in its place, since documents can have
 * thousands of records.
 */
export function cleaned<Value>(value: Value): Value {
  const sound = Array.isArray(value) ? (value.filter((entry) => entry !== null) as Value) : value;
  if (isObject(sound)) visit(sound, 0);
  return sound;
}
