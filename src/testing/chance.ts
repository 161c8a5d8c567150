export type Dice = (limit: number) => number;

/** Deterministic random numbers by seed, from 0 up to the limit. */
export function dice(seed: number): Dice {
  let state = seed;
  return (limit) => {
    state = Math.imul(state ^ (state >>> 15), 0x2c1b3c6d) + 0x9e3779b9;
    return ((state ^ (state >>> 13)) >>> 0) % limit;
  };
}

const nested = JSON.parse(`${"[".repeat(500)}${"]".repeat(500)}`);
const wrongValues = [
  null,
  7,
  -0.5,
  "",
  "x",
  true,
  [],
  {},
  [null],
  [7],
  ["x"],
  [{}],
  { a: { b: [null] } },
  nested,
];

/** Returns a copy of a JSON value in which a random part has another type. */
export function damaged<Value>(value: Value, throwDice: Dice): Value {
  const copy = { whole: structuredClone(value) };
  const places: [holder: Record<string, unknown>, member: string][] = [];
  const collect = (holder: Record<string, unknown>) => {
    for (const [member, inner] of Object.entries(holder)) {
      places.push([holder, member]);
      if (typeof inner === "object" && inner !== null) collect(inner as Record<string, unknown>);
    }
  };
  collect(copy);
  const [holder, member] = places[throwDice(places.length)] as (typeof places)[number];
  holder[member] = wrongValues[throwDice(wrongValues.length)];
  return copy.whole;
}
