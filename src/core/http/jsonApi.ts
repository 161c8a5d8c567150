import type { Declared } from "../incoming";
import type { AttributesOf, RecordType } from "../state";
import type { Failure } from "./failure";

/** JSON:API documents. Every field is optional, since the server may leave any out. */
export interface Resource<Attributes extends Declared = Declared> {
  id?: string;
  type?: string;
  attributes?: Partial<Attributes>;
  relationships?: Record<string, { data?: ResourceLink | ResourceLink[] | null } | undefined>;
  links?: { self?: string };
}
export interface ResourceLink {
  id?: string;
  type?: string;
}
export interface Document<Data> {
  data?: Data | null;
  included?: Resource[];
  meta?: { record_count?: number };
}
export type RecordDocument<Attributes extends Declared = Declared> = Document<Resource<Attributes>>;
export type ListDocument<Attributes extends Declared = Declared> = Document<Resource<Attributes>[]>;

export interface RequestBody {
  data: { id?: string; type: string; attributes: object };
}
export const requestBody = (type: string, attributes: object, id?: string | number): RequestBody => ({
  data: { ...(id === undefined ? {} : { id: String(id) }), type, attributes },
});

export const firstRecord = <Attributes extends Declared>(
  list: ListDocument<Attributes> | null | undefined,
) => (Array.isArray(list?.data) ? list.data[0] : undefined);

/** Copy of the list with changed attributes in its first record. */
export function withAttributes<Attributes extends Declared>(
  list: ListDocument<Attributes>,
  attributes: Partial<NoInfer<Attributes>>,
): ListDocument<Attributes> {
  const [first, ...others] = list.data ?? [];
  if (!first) return list;
  return { ...list, data: [{ ...first, attributes: { ...first.attributes, ...attributes } }, ...others] };
}

/** Id of a related record, for example of a project's "current_survey". */
export function relatedId(record: Resource | null | undefined, name: string): string | undefined {
  const link = record?.relationships?.[name]?.data;
  return Array.isArray(link) ? undefined : link?.id;
}

/** Only an explicit empty list counts: a document without a list says nothing. */
export const isEmptyList = (list: ListDocument | null | undefined) =>
  Array.isArray(list?.data) && list.data.length === 0;

export const recordCount = (list: Document<unknown> | null | undefined) => list?.meta?.record_count ?? 0;

/** Fails the request when a successful reply has no record. */
export function withRecord<Reply extends Document<unknown>>(document: Reply): Reply {
  if (!document?.data) throw { status: 200, data: {} } satisfies Failure;
  return document;
}

const nothing: readonly never[] = Object.freeze([]);
const found = new WeakMap<object, Map<string, Resource[]>>();

/** Included records of one type. Memoised: the same document gives the same array, so selectors stay stable. */
export function included<Type extends RecordType>(
  document: Document<unknown> | null | undefined,
  type: Type,
): readonly Resource<AttributesOf<Type>>[] {
  if (!Array.isArray(document?.included)) return nothing;
  const byType = found.get(document.included) ?? new Map<string, Resource[]>();
  found.set(document.included, byType);
  const records = byType.get(type) ?? document.included.filter((record) => record?.type === type);
  byType.set(type, records);
  return records as Resource<AttributesOf<Type>>[];
}

export const includedRecord = <Type extends RecordType>(
  document: Document<unknown> | null | undefined,
  type: Type,
  id: string | number | undefined,
) => included(document, type).find((record) => String(record.id) === String(id));
