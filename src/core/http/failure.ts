import { Strings } from "../texts";

export interface ErrorEntry {
  title?: string;
  detail?: string;
  code?: number;
}

/** What every failed request rejects with: the server's reply, or `noReply()` without a `status`. */
export interface Failure {
  status?: number;
  data?: { errors?: ErrorEntry[]; error?: string | { message?: string; details?: string } };
}

export function noReply(): Failure {
  const entry = { title: Strings.NETWORK_ERROR, detail: Strings.NETWORK_ERROR };
  return { data: { errors: [entry, { ...entry }] } };
}

/** For a successful reply whose content can't be used: shows `title` as the error. */
export const unusable = (title: string): Failure => ({ status: 200, data: { errors: [{ title }] } });

export const isFailure = (reason: unknown): reason is Failure =>
  typeof reason === "object" && reason !== null && "data" in reason;

/** No response at all: offline, connection lost or timeout. */
export const isNoReply = (reason: unknown) => isFailure(reason) && reason.status === undefined;

/**
 * Whether the server may have processed the request although it failed (lost response, 5xx). Only a 4xx is a sure
 * refusal.
 */
export const mayHaveArrived = (reason: unknown) =>
  reason instanceof Abandoned ||
  (isFailure(reason) && !(Number(reason.status) >= 400 && Number(reason.status) < 500));

export function errorEntries(reason: unknown): ErrorEntry[] {
  const errors = isFailure(reason) ? reason.data?.errors : undefined;
  return Array.isArray(errors) ? errors.filter((entry) => typeof entry === "object" && entry !== null) : [];
}

/**
 * Thrown to cancel an action, for example after a sign-out or loss of access. The user has already been told why:
 * callers clean up and show no error.
 */
export class Abandoned extends Error {
  override name = "Abandoned";
}

/** Picks the error text for the user; undefined: show nothing. */
export type MessageChoice = (reason: unknown) => string | undefined;

// Server data may have any type, and an object rendered as text would crash the screen.
const words = (text: unknown) => (typeof text === "string" && text !== "" ? text : undefined);

/** Title of the server's first error, if any. */
export const titleGiven: MessageChoice = (reason) => words(errorEntries(reason)[0]?.title);

/** Adds a general error text as fallback, except for abandoned actions. */
const inAnyCase =
  (choice: MessageChoice): MessageChoice =>
  (reason) =>
    choice(reason) ?? (reason instanceof Abandoned ? undefined : Strings.APP_NOTICES.SOMETHING_WENT_WRONG);

export const firstTitle = inAnyCase(titleGiven);
export const firstDetail = inAnyCase((reason) => words(errorEntries(reason)[0]?.detail));
/** Title of the second error if there are two or more, else of the first. */
export const secondOrFirstTitle = inAnyCase((reason) => {
  const [first, second] = errorEntries(reason);
  return words((second ?? first)?.title);
});
