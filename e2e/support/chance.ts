/** Deterministic random numbers: the same seed gives the same sequence. */
export class Chance {
  #state: number;

  constructor(seed: number) {
    this.#state = seed * 2_654_435_761;
  }

  /** From 0 to below 1. */
  next(): number {
    this.#state = (this.#state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.#state ^ (this.#state >>> 15), 1 | this.#state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  /** A weighted random choice. */
  among<Thing>(things: readonly (readonly [weight: number, thing: Thing])[]): Thing {
    let rest = this.next() * things.reduce((sum, [weight]) => sum + weight, 0);
    for (const [weight, thing] of things) {
      rest -= weight;
      if (rest < 0) return thing;
    }
    throw new Error("Nothing to choose from");
  }

  /** A random choice between equals. */
  anyOf<Thing>(things: readonly Thing[]): Thing {
    return this.among(things.map((thing) => [1, thing] as const));
  }
}
