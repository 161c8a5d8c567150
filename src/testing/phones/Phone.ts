import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Worker } from "node:worker_threads";
import type { Actions } from "./phoneApp";

type Answer<Name extends keyof Actions> = Awaited<ReturnType<Actions[Name]>>;

/** Runs the real app in a worker thread, which can be terminated at any time. */
export class Phone {
  readonly #code: string;
  readonly #data: { config: object; folder: string };
  readonly #calls = new Map<number, (answer: never) => void>();
  #app?: Worker;
  #lastCall = 0;

  constructor(code: string, config: object) {
    this.#code = code;
    this.#data = { config, folder: mkdtempSync(join(tmpdir(), "phone-storage-")) };
  }

  switchOn() {
    this.#app = new Worker(this.#code, { workerData: this.#data });
    this.#app.on("message", ({ call, answer }) => this.#calls.get(call)?.(answer as never));
  }

  async switchOff() {
    await this.#app?.terminate();
  }

  async throwAway() {
    await this.switchOff();
    rmSync(this.#data.folder, { recursive: true });
  }

  do<Name extends keyof Actions>(name: Name, ...values: Parameters<Actions[Name]>): Promise<Answer<Name>> {
    const call = ++this.#lastCall;
    return new Promise((resolve) => {
      this.#calls.set(call, resolve);
      this.#app?.postMessage({ call, name, values });
    });
  }
}
