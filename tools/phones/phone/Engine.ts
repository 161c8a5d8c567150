import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { described, Line } from "../line.ts";
import type { Orders, Services } from "../protocol.ts";

/** An engine lives for seconds: optimising its code costs more than it saves. */
const shortLived = ["--no-opt", "--no-maglev", "--single-threaded-gc", "--min-semi-space-size=32"];

/** One run of the app, in a process of its own. */
export class Engine extends Line<Orders> {
  readonly #process: ChildProcess;

  constructor(nativeSide: string, services: Services) {
    const script = join(import.meta.dirname, "../engine.ts");
    const child = spawn(process.execPath, [...shortLived, script, nativeSide], {
      stdio: ["pipe", "pipe", "inherit"],
    });
    super((line) => child.stdin.write(`${line}\n`));
    this.#process = child;
    // Answers may come after the app has been ended.
    child.stdin.on("error", () => undefined);
    child.on("exit", (code, signal) => {
      if (!child.killed) this.breakOff(new Error(`The engine ended with ${signal ?? code}`));
    });
    createInterface({ input: child.stdout }).on("line", (line) => {
      if (child.killed) return;
      this.receive(line, services).catch((error) => services.complain("fake phone", described(error)));
    });
  }

  async stop(): Promise<void> {
    if (this.#process.kill()) await once(this.#process, "exit");
  }
}
