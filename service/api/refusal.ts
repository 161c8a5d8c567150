export type ErrorEntry = { title?: string; detail?: string; code?: number };

/** Thrown by request handlers. Becomes the response's `errors` document. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: unknown;

  constructor(status: number, body: unknown, message = "Request refused") {
    super(message);
    this.status = status;
    this.body = body;
  }
}

/** Throws one or more error entries. A string is used as both title and detail. */
export function refuse(status: number, ...entries: (string | ErrorEntry)[]): never {
  const errors = entries.map((entry) =>
    typeof entry === "string" ? { title: entry, detail: entry } : { detail: entry.title, ...entry },
  );
  throw new Refusal(status, { errors }, errors[0]?.title);
}
