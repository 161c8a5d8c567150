import type { Document, Resource, ResourceLink } from "../http";
import { keepingUnchanged } from "../keepingUnchanged";
import type { Slice } from "../remote";
import { type RootState, useAppSelector } from "../state";

/** Every record that a list or a page of its own has brought, once, by `placeOf`. */
export type Records = Readonly<Record<string, Resource>>;

export const placeOf = ({ type, id }: ResourceLink) => `${type}/${id}`;

/** A list's short record takes nothing away from what the record's own document has told. */
const joined = (held: Resource | undefined, { attributes, relationships, ...rest }: Resource): Resource => ({
  ...held,
  ...rest,
  attributes: { ...held?.attributes, ...attributes },
  relationships: { ...held?.relationships, ...relationships },
});

/** Takes up the `records` of any action. A record with some attributes changes only these. */
export const recordsReducer: Slice<Records> = (held = {}, { records }) => {
  if (!Array.isArray(records) || records.length === 0) return held;
  const all = { ...held };
  for (const record of records) {
    const before = all[placeOf(record)];
    all[placeOf(record)] = keepingUnchanged(before, joined(before, record));
  }
  return all;
};

const isRecord = (record: Resource | null | undefined): record is Resource => record?.id != null;
export const listedRecords = ({ data }: Document<unknown>) =>
  [data as Resource | Resource[] | null | undefined].flat().filter(isRecord);

/** A remote action's `members`, where its document's records belong to what all screens share. */
export const sharedRecords = (document: Document<unknown>) => ({
  records: [...listedRecords(document), ...(document.included ?? []).filter(isRecord)],
});

export const recordOf = <Attributes>({ records }: RootState, type: string, id: string | number | undefined) =>
  records[placeOf({ type, id: String(id) })] as Resource<Attributes> | undefined;

/** One record as it is now, whichever list or page brought it. */
export const useRecord = <Attributes>(type: string, id: string | number | undefined) =>
  useAppSelector((state) => recordOf<Attributes>(state, type, id));
