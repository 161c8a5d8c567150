import type { MembershipDocument, ProjectRecord } from "../project/records";
import type { SignInDocument } from "../session/signInDocument";

interface Form<Value> {
  secret: boolean;
  toText(value: Value): string;
  toValue(text: string): Value | null;
}

const text: Form<string> = { secret: false, toText: (value) => value, toValue: (stored) => stored };

function json<Value>({ secret = false } = {}): Form<Value> {
  return { secret, toText: (value) => JSON.stringify(value), toValue: (stored) => JSON.parse(stored) };
}

// Written as plain digits by some versions and as JSON text by others.
const id: Form<string> = {
  secret: false,
  toText: String,
  toValue: (stored) => stored.match(/\d+/)?.[0] ?? null,
};

/** Everything the app keeps on the device by name: its form, and whether it needs protected storage. */
export const deviceKeys = {
  USER_DATA: json<SignInDocument>({ secret: true }),
  /** Only its presence counts. */
  LOGGED_IN: { ...text, secret: true },
  PROJECT_ID: text,
  /** The project chosen by a switch. */
  PROJECT_SWITCHER_DATA: json<ProjectRecord>(),
  LAST_ACCESSED_PROJECT_ID: id,
  USER_DETAILS: json<{ data?: MembershipDocument }>(),
  PUSH_TOKEN: text,
  /** The language choice, "en" or "cy". */
  ENGLISH: text,
  DataLoaded: json<{ DataLoaded: boolean }>(),
  schedule_meet_id: text,
  ASYNC_PRESERVED_MESSAGE_TEXT: json<{ channelId: number; message: string }[]>(),
  expTime: text,
} satisfies Record<string, AnyForm>;

// biome-ignore lint/suspicious/noExplicitAny: forms of every value
type AnyForm = Form<any>;

export type DeviceKey = keyof typeof deviceKeys;
export type DeviceValue<Key extends DeviceKey> = NonNullable<ReturnType<(typeof deviceKeys)[Key]["toValue"]>>;
export type { Form };
