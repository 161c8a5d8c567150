import { type Check, isRecord, list, record, text } from "./declared";

const declared = new Map<unknown, Check<object>>();

/** Registers the checks for attributes by record type. */
export function declareRecords(records: { [type: string]: Check<object> }) {
  for (const [type, check] of Object.entries(records)) declared.set(type, check);
}

const anyRecord: Check<Record<string, unknown>> = (value) => (isRecord(value) ? value : undefined);
const records = list(anyRecord);

/** Members of every JSON:API document, in replies, saved state and socket events. */
const ofDocuments: { [name: string]: Check<unknown> | undefined } = {
  // Null means that there is no record; a missing member means unknown.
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

// Real documents are far less deep. The limit prevents a stack overflow in the code that reads them.
const deepest = 24;

const isObject = (value: unknown): value is object => typeof value === "object" && value !== null;

/** Undeclared fields may hold anything, but their depth is limited. */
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
    // Set to undefined instead of `delete`, which would make access to the object slower.
    if (kept !== member) members[name] = kept;
    if (isObject(kept)) visit(kept, depth + 1);
  }
}

/**
 * Validates a document from outside against its declared types; invalid values become undefined. Mutates its argument
 * for speed (documents can have thousands of records): pass only freshly parsed JSON.
 */
export function cleaned<Value>(value: Value): Value {
  const sound = Array.isArray(value) ? (value.filter((entry) => entry !== null) as Value) : value;
  if (isObject(sound)) visit(sound, 0);
  return sound;
}
