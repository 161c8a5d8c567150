import type { Interception } from "../../service/index.ts";
import type { Chance } from "./chance.ts";

const refusal = (status: number) => ({ status, body: { errors: [{ title: `Refused ${status}` }] } });

/** Weighted failures of a bad connection and an overloaded server. */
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
  // Not `cut`: browsers automatically retry a request whose connection was closed without a response.
  [4, { status: 504, malformed: true, takesEffect: true }],
  [2, { noReply: true, takesEffect: true }],
];

/** Writes fail more often, as that is where data gets lost or duplicated. */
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

/** The request takes effect, but its response gets lost. */
export const answerLost = (chance: Chance): Interception => ({
  takesEffect: true,
  ...chance.among<Interception>([
    [3, { status: 504, malformed: true }],
    [1, { noReply: true }],
  ]),
});

export const fate = (chance: Chance, method: string) => chance.among(method === "GET" ? usual : forSent);
