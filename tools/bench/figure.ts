import { expect, test } from "../../e2e/support/test.ts";

export const OVER_LIMIT = "over its limit";

export type Figure = { name: string; value: number; unit: string; atMost?: number };

/** Reports a measurement. The benchmark fails if it exceeds `atMost`. */
export function figure({ name, value, unit, atMost }: Figure): void {
  test
    .info()
    .annotations.push({ type: "figure", description: JSON.stringify({ name, value, unit, atMost }) });
  if (atMost !== undefined) expect.soft(value, `${name} ${OVER_LIMIT}`).toBeLessThanOrEqual(atMost);
}

/** Medians of several measurements, taken alternately so that other load on the machine affects all alike. */
export async function medians<Name extends string>(
  rounds: number,
  measures: Record<Name, () => Promise<number>>,
): Promise<Record<Name, number>> {
  const measured = Object.entries<() => Promise<number>>(measures).map(([name, measure]) => ({
    name,
    measure,
    values: [] as number[],
  }));
  for (let round = 0; round < rounds; round++) {
    for (const { measure, values } of measured) values.push(await measure());
  }
  return Object.fromEntries(measured.map(({ name, values }) => [name, median(values)])) as Record<
    Name,
    number
  >;
}

/** Measures two values alternately and returns the pair with the median difference. */
export async function medianPair(
  rounds: number,
  one: () => Promise<number>,
  other: () => Promise<number>,
): Promise<[number, number]> {
  const pairs: [number, number][] = [];
  for (let round = 0; round < rounds; round++) pairs.push([await one(), await other()]);
  pairs.sort((first, second) => first[0] / first[1] - second[0] / second[1]);
  return pairs[rounds >> 1] ?? [Number.NaN, Number.NaN];
}

export const median = (values: number[]) =>
  values.sort((one, other) => one - other)[values.length >> 1] ?? Number.NaN;
