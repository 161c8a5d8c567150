/** Named timers. Starting one replaces the timer with the same name. */
export class Timers {
  #running = new Map<string, ReturnType<typeof setTimeout>>();

  after(name: string, milliseconds: number, act: () => void) {
    this.stop(name);
    const run = () => {
      this.#running.delete(name);
      act();
    };
    this.#running.set(name, setTimeout(run, milliseconds));
  }

  stop(name: string) {
    clearTimeout(this.#running.get(name));
    this.#running.delete(name);
  }

  clear() {
    for (const name of [...this.#running.keys()]) this.stop(name);
  }
}
