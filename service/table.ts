export type Id = number | string;
export type Row = { id: Id };
type Wanted<R> = { [Key in keyof R]?: unknown };

/** An in-memory table, in order of creation. Values are compared as strings, as they come from URLs and JSON. */
export class Table<R extends Row> {
  #rows: R[] = [];
  #nextId: () => number;

  constructor(nextId: () => number) {
    this.#nextId = nextId;
  }

  get all(): readonly R[] {
    return this.#rows;
  }

  add(row: Omit<R, "id"> & { id?: R["id"] }): R {
    const added = { ...row, id: row.id ?? this.#nextId() } as R;
    this.#rows.push(added);
    return added;
  }

  where(wanted: Wanted<R>): R[] {
    const conditions = Object.entries(wanted) as [keyof R, unknown][];
    return this.#rows.filter((row) => conditions.every(([key, value]) => String(row[key]) === String(value)));
  }

  first(wanted: Wanted<R>): R | undefined {
    return this.where(wanted)[0];
  }

  find(id: unknown): R | undefined {
    return this.#rows.find((row) => String(row.id) === String(id));
  }

  /** Like `find`, but throws if the row is missing. */
  get(id: unknown): R {
    const row = this.find(id);
    if (!row) throw new MissingRow(id);
    return row;
  }

  change(id: unknown, attributes: Partial<R>): R {
    return Object.assign(this.get(id), attributes);
  }

  remove(id: unknown): void {
    this.#rows = this.#rows.filter((row) => String(row.id) !== String(id));
  }
}

export class MissingRow extends Error {
  constructor(id: unknown) {
    super(`No record with the id ${id}`);
  }
}
