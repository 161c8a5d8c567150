import type { Document, Resource, ResourceLink } from "../http";
import { keepingUnchanged } from "../keepingUnchanged";
import type { Slice } from "../remote";
import { type AttributesOf, type RecordType, type RootState, useAppSelector } from "../state";

/**
 * Normalised cache of all records from lists and pages. Split into buckets by the last two characters of the id: with
 * thousands of records, a reply copies only the buckets that it changes.
 */
export type Records = Readonly<Record<string, Bucket>>;
type Bucket = Readonly<Record<string, Resource>>;

/** Key of a record in the cache, and in the lists that contain it. */
export const keyOf = ({ type, id }: ResourceLink) => `${type}/${id}`;
const bucketOf = (key: string) => key.slice(-2);

export const recordAt = (records: Records, key: string): Resource | undefined =>
  records[bucketOf(key)]?.[key];

/** Slow with many records: looks through all types. */
export const recordsOfType = <Type extends RecordType>(records: Records, type: Type) =>
  Object.values(records).flatMap((bucket) =>
    Object.values(bucket).filter((record) => record.type === type),
  ) as Resource<AttributesOf<Type>>[];

/** Merges, since lists contain fewer attributes than a record's own document. */
const joined = (held: Resource | undefined, { attributes, relationships, ...rest }: Resource): Resource => ({
  ...held,
  ...rest,
  attributes: { ...held?.attributes, ...attributes },
  relationships: { ...held?.relationships, ...relationships },
});

/**
 * Handles every action with `records` to merge or `gone` keys to remove. Attributes missing in an action keep their
 * value.
 */
export const recordsReducer: Slice<Records> = (held = {}, action) => {
  const { records = [], gone = [] } = action as { records?: Resource[]; gone?: string[] };
  const changed: Record<string, Record<string, Resource>> = {};
  const opened = (key: string) => {
    const bucket = bucketOf(key);
    changed[bucket] ??= { ...held[bucket] };
    return changed[bucket];
  };
  for (const record of records) {
    const key = keyOf(record);
    const before = recordAt(changed, key) ?? recordAt(held, key);
    const now = keepingUnchanged(before, joined(before, record));
    if (now !== before) opened(key)[key] = now;
  }
  for (const key of gone) delete opened(key)[key];
  return Object.keys(changed).length > 0 ? { ...held, ...changed } : held;
};

const isRecord = (record: Resource | null | undefined): record is Resource => record?.id != null;
export const listedRecords = ({ data }: Document<unknown>) =>
  [data as Resource | Resource[] | null | undefined].flat().filter(isRecord);

/** For a remote action's `members`: adds the document's records to the shared cache. */
export const sharedRecords = (document: Document<unknown>) => ({
  records: [...listedRecords(document), ...(document.included ?? []).filter(isRecord)],
});

export const recordOf = <Type extends RecordType>(
  { records }: RootState,
  type: Type,
  id: string | number | undefined,
) => recordAt(records, keyOf({ type, id: String(id) })) as Resource<AttributesOf<Type>> | undefined;

export const useRecord = <Type extends RecordType>(type: Type, id: string | number | undefined) =>
  useAppSelector((state) => recordOf(state, type, id));
