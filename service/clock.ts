const DAY = 86_400_000;

/** What time it is for the service. Tests let days pass. */
export class Clock {
  #ahead = 0;

  get time(): number {
    return Date.now() + this.#ahead;
  }

  get now(): string {
    return new Date(this.time).toISOString();
  }

  /** A date some days from now: "2025-05-14". */
  day(offset = 0): string {
    return new Date(this.time + offset * DAY).toISOString().slice(0, 10);
  }

  pass(days: number): void {
    this.#ahead += days * DAY;
  }
}
