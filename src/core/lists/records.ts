import type { Document, Resource, ResourceLink } from "../http";
import { keepingUnchanged } from "../keepingUnchanged";
import type { Slice } from "../remote";
import { type AttributesOf, type RecordType, type RootState, useAppSelector } from "../state";

/**
 * Normalised cache of all records from lists and pages. Split into buckets by the last two characters of the id: with
 * thousands of records, a reply copies only the buckets that it changes.
 */
export type Records = Readonly<Record<string, Drawer>>;
type Drawer = Readonly<Record<string, Resource>>;

export const placeOf = ({ type, id }: ResourceLink) => `${type}/${id}`;
const drawerOf = (place: string) => place.slice(-2);

export const recordAt = (records: Records, place: string): Resource | undefined =>
  records[drawerOf(place)]?.[place];

/** Slow with many records: looks through all types. */
export const recordsOfType = <Type extends RecordType>(records: Records, type: Type) =>
  Object.values(records).flatMap((drawer) =>
    Object.values(drawer).filter((record) => record.type === type),
  ) as Resource<AttributesOf<Type>>[];

/** Merges, since lists contain fewer attributes than a record's own document. */
const joined = (held: Resource | undefined, { attributes, relationships, ...rest }: Resource): Resource => ({
  ...held,
  ...rest,
  attributes: { ...held?.attributes, ...attributes },
  relationships: { ...held?.relationships, ...relationships },
});

/**
 * Handles every action with `records` to merge or `gone` places to remove. Attributes missing in an action keep their
 * value.
 */
export const recordsReducer: Slice<Records> = (held = {}, action) => {
  const { records = [], gone = [] } = action as { records?: Resource[]; gone?: string[] };
  const changed: Record<string, Record<string, Resource>> = {};
  const opened = (place: string) => {
    const drawer = drawerOf(place);
    changed[drawer] ??= { ...held[drawer] };
    return changed[drawer];
  };
  for (const record of records) {
    const place = placeOf(record);
    const before = recordAt(changed, place) ?? recordAt(held, place);
    const now = keepingUnchanged(before, joined(before, record));
    if (now !== before) opened(place)[place] = now;
  }
  for (const place of gone) delete opened(place)[place];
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
) => recordAt(records, placeOf({ type, id: String(id) })) as Resource<AttributesOf<Type>> | undefined;

export const useRecord = <Type extends RecordType>(type: Type, id: string | number | undefined) =>
  useAppSelector((state) => recordOf(state, type, id));
