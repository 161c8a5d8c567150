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

/** JSON as it is declared; anything else counts as unreadable. */
const json = <Value>(check: Check<Value>): Form<Value> => ({
  secret: false,
  toText: (value) => JSON.stringify(value),
  toValue: (stored) => check(JSON.parse(stored)) ?? null,
});
/** What the server has sent. */
const document = <Value>() => json((value) => (isRecord(value) ? (cleaned(value) as Value) : undefined));

// Written as plain digits by some versions and as JSON text by others.
const id: Form<string> = {
  secret: false,
  toText: String,
  toValue: (stored) => /^"?(\d+)"?$/.exec(stored)?.[1] ?? null,
};

/** Everything the app keeps on the device by name: its form, and whether it needs protected storage. */
export const deviceKeys = {
  USER_DATA: { ...document<SignInDocument>(), secret: true },
  /** Only its presence counts. */
  LOGGED_IN: { ...plain, secret: true },
  /** Who signed in last, and hasn't signed out since: all that is written on this phone is theirs. */
  LAST_USER: id,
  PROJECT_ID: id,
  /** The project chosen by a switch. */
  PROJECT_SWITCHER_DATA: document<ProjectRecord>(),
  LAST_ACCESSED_PROJECT_ID: id,
  USER_DETAILS: document<{ data?: MembershipDocument }>(),
  PUSH_TOKEN: plain,
  /** The language choice, "en" or "cy". */
  ENGLISH: plain,
  /** A language that the user has chosen and the server hasn't heard of yet. */
  UNTOLD_LANGUAGE: plain,
  DataLoaded: json(record("start-up", { DataLoaded: flag })),
  ASYNC_PRESERVED_MESSAGE_TEXT: json(
    list(record("kept text", { channelId: needed(number), message: needed(text) })),
  ),
  expTime: plain,
  /** The membership whose introduction the user has finished, while the server may not know it yet. */
  INTRO_SEEN: plain,
  /** The memberships that have been led to the slides after a first message. */
  FIRST_MESSAGE_SLIDES: json(list(text)),
  /** By membership, the page that the farewell of a programme has come to. */
  FAREWELLS: json(dictionary(oneOf("RecapScreenStack", "GoodByeMentee", "CertificateScreen"))),
  /** The awards of accomplished programmes whose celebration the user has closed. */
  CELEBRATED_AWARDS: json(list(text)),
} satisfies Record<string, AnyForm>;

// biome-ignore lint/suspicious/noExplicitAny: forms of every value
type AnyForm = Form<any>;

export type DeviceKey = keyof typeof deviceKeys;
export type DeviceValue<Key extends DeviceKey> = NonNullable<ReturnType<(typeof deviceKeys)[Key]["toValue"]>>;
export type { Form };
