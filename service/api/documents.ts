import type { Id, Row } from "../table.ts";

type Identifier = { type: string; id: string };
type Relationships = Record<string, { data: Identifier | Identifier[] | null }>;
export type Resource = Identifier & {
  attributes: object;
  relationships?: Relationships;
  links?: { self: string };
};
export type Document = {
  data: Resource | Resource[] | null;
  included?: Resource[];
  meta?: { record_count: number };
};

/** Converts a stored row to a JSON:API resource: the id as text, everything else as attributes. */
export function resource<R extends Row>(type: string, row: R, relationships?: Relationships): Resource {
  const { id, ...attributes } = row;
  return { type, id: String(id), attributes, ...(relationships && { relationships }) };
}

/** Selects attributes, for readers who must not see the others. */
export function pick<R extends Row, Key extends keyof R>(row: R, ...keys: Key[]): Pick<R, Key | "id"> {
  return Object.fromEntries(["id" as const, ...keys].map((key) => [key, row[key]])) as Pick<R, Key | "id">;
}

export const toOne = (type: string, id: Id | null | undefined) => ({
  data: id == null ? null : { type, id: String(id) },
});

export const toMany = (type: string, rows: readonly Row[]) => ({
  data: rows.map(({ id }) => ({ type, id: String(id) })),
});

/** Removes duplicates and keeps the order. */
export function unique(resources: Resource[]): Resource[] {
  return [...new Map(resources.map((each) => [`${each.type} ${each.id}`, each])).values()];
}
