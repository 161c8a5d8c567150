import {
  type Check,
  cleaned,
  dictionary,
  flag,
  isRecord,
  list,
  needed,
  number,
  oneOf,
  record,
  text,
} from "../incoming";
import type { MembershipDocument, ProjectRecord } from "../project/records";
import type { SignInDocument } from "../session/signInDocument";

interface Form<Value> {
  secret: boolean;
  toText(value: Value): string;
  toValue(text: string): Value | null;
}

const plain: Form<string> = { secret: false, toText: (value) => value, toValue: (stored) => stored };

/** Validated JSON. Invalid values are read as null. */
const json = <Value>(check: Check<Value>): Form<Value> => ({
  secret: false,
  toText: (value) => JSON.stringify(value),
  toValue: (stored) => check(JSON.parse(stored)) ?? null,
});
/** A JSON:API document */
const document = <Value>() => json((value) => (isRecord(value) ? (cleaned(value) as Value) : undefined));

// Older versions wrote ids both as plain digits and as JSON strings.
const id: Form<string> = {
  secret: false,
  toText: String,
  toValue: (stored) => /^"?(\d+)"?$/.exec(stored)?.[1] ?? null,
};

/** All named values on the device, with their format. `secret`: kept in protected storage. */
export const deviceKeys = {
  USER_DATA: { ...document<SignInDocument>(), secret: true },
  /** A marker: its value doesn't matter. */
  LOGGED_IN: { ...plain, secret: true },
  /** The last user, until they sign out. Unsent texts on this phone belong to this user. */
  LAST_USER: id,
  PROJECT_ID: id,
  /** The project that the user switched to. */
  PROJECT_SWITCHER_DATA: document<ProjectRecord>(),
  LAST_ACCESSED_PROJECT_ID: id,
  USER_DETAILS: document<{ data?: MembershipDocument }>(),
  PUSH_TOKEN: plain,
  /** "en" or "cy" */
  ENGLISH: plain,
  /** A language chosen by the user that still has to be sent to the server. */
  UNTOLD_LANGUAGE: plain,
  DataLoaded: json(record("start-up", { DataLoaded: flag })),
  ASYNC_PRESERVED_MESSAGE_TEXT: json(
    list(record("kept text", { channelId: needed(number), message: needed(text) })),
  ),
  expTime: plain,
  /** Membership whose introduction was completed, in case the server doesn't know it yet. */
  INTRO_SEEN: plain,
  /** Memberships that were already shown the slides after the first message. */
  FIRST_MESSAGE_SLIDES: json(list(text)),
  /** Last page reached in the farewell at the end of a programme, by membership. */
  FAREWELLS: json(dictionary(oneOf("RecapScreenStack", "GoodByeMentee", "CertificateScreen"))),
  /** Awards whose celebration the user has closed. */
  CELEBRATED_AWARDS: json(list(text)),
} satisfies Record<string, AnyForm>;

// biome-ignore lint/suspicious/noExplicitAny: formats of all value types
type AnyForm = Form<any>;

export type DeviceKey = keyof typeof deviceKeys;
export type DeviceValue<Key extends DeviceKey> = NonNullable<ReturnType<(typeof deviceKeys)[Key]["toValue"]>>;
export type { Form };
