/** A message of the Phoenix protocol, in either direction. */
export type Frame = {
  join_ref: string | null;
  ref: string | null;
  topic: string;
  event: string;
  payload: Record<string, unknown>;
};

type Format = { encode: (frame: Frame) => string; decode: (text: string) => Frame };

/** Version 2 of the protocol uses arrays, version 1 objects with the same fields. */
const lists: Format = {
  encode: ({ join_ref, ref, topic, event, payload }) =>
    JSON.stringify([join_ref, ref, topic, event, payload]),
  decode: (text) => {
    const [join_ref, ref, topic, event, payload] = JSON.parse(text);
    return { join_ref, ref, topic, event, payload };
  },
};

const objects: Format = { encode: JSON.stringify, decode: JSON.parse };

export const formatFor = (version: string | null): Format => (version?.startsWith("2.") ? lists : objects);
