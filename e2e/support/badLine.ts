import type { Interception } from "../../service/index.ts";
import type { Chance } from "./chance.ts";

const refusal = (status: number) => ({ status, body: { errors: [{ title: `Refused ${status}` }] } });

/** What a bad line and a server in trouble do to requests, each with how often. */
const usual: [number, Interception | undefined][] = [
  [60, undefined],
  [12, { delay: 300 }],
  [4, { delay: 2000 }],
  [4, refusal(422)],
  [3, refusal(404)],
  [2, refusal(429)],
  [4, { status: 502, malformed: true }],
  [3, { status: 503, body: {} }],
  [3, { malformed: true }],
  [2, { noReply: true }],
  [3, { cut: true }],
  // Browsers send once more by themselves what a cut connection has answered with nothing.
  [4, { status: 504, malformed: true, takesEffect: true }],
  [2, { noReply: true, takesEffect: true }],
];

/** Whatever is sent has a harder time: that is where texts get lost and things are doubled. */
const forSent: typeof usual = [
  [40, undefined],
  [10, { delay: 1000 }],
  [10, refusal(422)],
  [5, refusal(403)],
  [10, { status: 502, malformed: true }],
  [5, { cut: true }],
  [15, { status: 504, malformed: true, takesEffect: true }],
  [5, { noReply: true, takesEffect: true }],
];

export const fate = (chance: Chance, method: string) => chance.among(method === "GET" ? usual : forSent);
