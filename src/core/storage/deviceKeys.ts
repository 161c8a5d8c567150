import { cleaned } from "../incoming";
import type { MembershipDocument, ProjectRecord } from "../project/records";
import type { SignInDocument } from "../session/signInDocument";

interface Form<Value> {
  secret: boolean;
  toText(value: Value): string;
  toValue(text: string): Value | null;
}

const text: Form<string> = { secret: false, toText: (value) => value, toValue: (stored) => stored };

/** JSON of the expected kind; anything else counts as unreadable. */
const json = <Value>(isExpected: (value: unknown) => boolean, secret = false): Form<Value> => ({
  secret,
  toText: (value) => JSON.stringify(value),
  toValue(stored) {
    const value = cleaned(JSON.parse(stored));
    return isExpected(value) ? value : null;
  },
});
const record = <Value>({ secret = false } = {}) =>
  json<Value>((value) => typeof value === "object" && !Array.isArray(value), secret);
const list = <Entry>() => json<Entry[]>(Array.isArray);

// Written as plain digits by some versions and as JSON text by others.
const id: Form<string> = {
  secret: false,
  toText: String,
  toValue: (stored) => /^"?(\d+)"?$/.exec(stored)?.[1] ?? null,
};

/** Everything the app keeps on the device by name: its form, and whether it needs protected storage. */
export const deviceKeys = {
  USER_DATA: record<SignInDocument>({ secret: true }),
  /** Only its presence counts. */
  LOGGED_IN: { ...text, secret: true },
  PROJECT_ID: id,
  /** The project chosen by a switch. */
  PROJECT_SWITCHER_DATA: record<ProjectRecord>(),
  LAST_ACCESSED_PROJECT_ID: id,
  USER_DETAILS: record<{ data?: MembershipDocument }>(),
  PUSH_TOKEN: text,
  /** The language choice, "en" or "cy". */
  ENGLISH: text,
  /** A language that the user has chosen and the server hasn't heard of yet. */
  UNTOLD_LANGUAGE: text,
  DataLoaded: record<{ DataLoaded: boolean }>(),
  ASYNC_PRESERVED_MESSAGE_TEXT: list<{ channelId: number; message: string }>(),
  expTime: text,
  /** The membership whose introduction the user has finished, while the server may not know it yet. */
  INTRO_SEEN: text,
  /** The memberships that have been led to the slides after a first message. */
  FIRST_MESSAGE_SLIDES: list<string>(),
  /** The awards of accomplished programmes whose celebration the user has closed. */
  CELEBRATED_AWARDS: list<string>(),
} satisfies Record<string, AnyForm>;

// biome-ignore lint/suspicious/noExplicitAny: forms of every value
type AnyForm = Form<any>;

export type DeviceKey = keyof typeof deviceKeys;
export type DeviceValue<Key extends DeviceKey> = NonNullable<ReturnType<(typeof deviceKeys)[Key]["toValue"]>>;
export type { Form };
