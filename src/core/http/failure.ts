import { Strings } from "../texts";

export interface ErrorEntry {
  title?: string;
  detail?: string;
  code?: number;
}

/** What every failed request rejects with: the server's reply, or the two network entries when none came. */
export interface Failure {
  status?: number;
  data?: { errors?: ErrorEntry[]; error?: string | { message?: string; details?: string } };
}

export function noReply(): Failure {
  const entry = { title: Strings.NETWORK_ERROR, detail: Strings.NETWORK_ERROR };
  return { data: { errors: [entry, { ...entry }] } };
}

/** What the server has answered is of no use, and the app says why. */
export const unusable = (title: string): Failure => ({ status: 200, data: { errors: [{ title }] } });

export const isFailure = (reason: unknown): reason is Failure =>
  typeof reason === "object" && reason !== null && "data" in reason;

/** No answer came at all: offline, connection lost, timed out. */
export const isNoReply = (reason: unknown) => isFailure(reason) && reason.status === undefined;

/** Only a refusal tells that nothing was done: without one, what was sent may have taken effect. */
export const mayHaveArrived = (reason: unknown) =>
  reason instanceof Abandoned ||
  (isFailure(reason) && !(Number(reason.status) >= 400 && Number(reason.status) < 500));

export function errorEntries(reason: unknown): ErrorEntry[] {
  const errors = isFailure(reason) ? reason.data?.errors : undefined;
  return Array.isArray(errors) ? errors.filter((entry) => typeof entry === "object" && entry !== null) : [];
}

/**
 * An action that ended because the user may not go on (signed out, access lost). Whoever ended it has said
 * what there is to say: callers stop their spinner and show nothing.
 */
export class Abandoned extends Error {
  override name = "Abandoned";
}

/** Which words of a failure the user sees. */
export type MessageChoice = (reason: unknown) => string | undefined;

// What comes from outside may be anything, and a record in place of a text would crash the screen.
const words = (text: unknown) => (typeof text === "string" && text !== "" ? text : undefined);

/** The server's own title of a failure, where it has given one. */
export const titleGiven: MessageChoice = (reason) => words(errorEntries(reason)[0]?.title);

/** Says something in any case, unless whoever ended the work has done so. */
const inAnyCase =
  (choice: MessageChoice): MessageChoice =>
  (reason) =>
    choice(reason) ?? (reason instanceof Abandoned ? undefined : Strings.APP_NOTICES.SOMETHING_WENT_WRONG);

export const firstTitle = inAnyCase(titleGiven);
export const firstDetail = inAnyCase((reason) => words(errorEntries(reason)[0]?.detail));
/** The second entry's title where there are two or more. */
export const secondOrFirstTitle = inAnyCase((reason) => {
  const [first, second] = errorEntries(reason);
  return words((second ?? first)?.title);
});
