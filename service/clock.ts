/** In milliseconds, like all times here. */
export const DAY = 86_400_000;

/** Start of the week. */
export function mondayOf(time: number): number {
  const midnight = Math.floor(time / DAY) * DAY;
  return midnight - ((new Date(midnight).getUTCDay() + 6) % 7) * DAY;
}

/** The service's clock, which tests can advance. */
export class Clock {
  #ahead = 0;

  get time(): number {
    return Date.now() + this.#ahead;
  }

  get now(): string {
    return new Date(this.time).toISOString();
  }

  /** A date relative to today: "2025-05-14". */
  day(offset = 0): string {
    return new Date(this.time + offset * DAY).toISOString().slice(0, 10);
  }

  pass(days: number): void {
    this.#ahead += days * DAY;
  }
}
