import { connect, createServer, type Server, type Socket } from "node:net";

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

const atOnce = Promise.resolve();
const never = new Promise<void>(() => undefined);

interface Line {
  /** Queue: delivers data in order. */
  way: Promise<void>;
  /** True if nothing from the service reaches the phone any more. */
  isDeaf?: boolean;
}

const usualLine = (): Line => ({ way: atOnce });

/**
 * What happens to a connection during a silence. "late": data is delayed, even if the sender has timed out by then.
 * "dead": nothing gets through any more. "deaf": the service still receives data from the phone, but the phone receives
 * nothing.
 */
export type Silence = "late" | "dead" | "deaf";

/** A proxy between a phone and the service, which can break at any time. */
export class Network {
  #isUp = true;
  #connections = new Set<Socket>();
  #server: Server;
  #lines = new Set<Line>();
  /** Behaviour of new connections. */
  #beginning = usualLine;

  constructor(servicePort: number) {
    this.#server = createServer((phone) => {
      if (!this.#isUp) {
        phone.destroy();
        return;
      }
      const service = connect(servicePort, "127.0.0.1");
      const line = this.#beginning();
      this.#lines.add(line);
      for (const [end, other] of [
        [phone, service],
        [service, phone],
      ] as const) {
        const bring = (step: () => void) => {
          line.way = line.way.then(step);
        };
        this.#connections.add(end);
        const isLost = () => other.destroyed || (line.isDeaf && end === service);
        end.on("data", (data) => bring(() => void (isLost() || other.write(data))));
        end.on("error", () => undefined);
        end.on("close", () => {
          this.#connections.delete(end);
          bring(() => {
            this.#lines.delete(line);
            other.end();
          });
        });
      }
    });
  }

  async start(): Promise<number> {
    await new Promise<void>((resolve) => this.#server.listen(0, "127.0.0.1", resolve));
    return (this.#server.address() as { port: number }).port;
  }

  /** Closes all open connections, even in the middle of a request. */
  cut() {
    for (const connection of this.#connections) connection.destroy();
  }

  /**
   * Delays or drops data for a while without closing connections. `open`: what happens to existing connections;
   * `begun`: to those opened meanwhile.
   */
  fallSilent(milliseconds: number, { open, begun = "late" }: { open: Silence; begun?: Silence }) {
    const over = pause(milliseconds);
    const rest = open === "late" ? pause(milliseconds * 1.9) : never;
    for (const line of this.#lines) {
      if (open === "deaf") line.isDeaf = true;
      else line.way = line.way.then(() => rest);
    }
    const way = { late: over, dead: never, deaf: atOnce }[begun];
    const beginning = () => ({ way, isDeaf: begun === "deaf" });
    this.#beginning = beginning;
    over.then(() => {
      if (this.#beginning === beginning) this.#beginning = usualLine;
    });
  }

  get isUp() {
    return this.#isUp;
  }

  set isUp(isUp: boolean) {
    this.#isUp = isUp;
    if (!isUp) this.cut();
  }

  close() {
    this.isUp = false;
    this.#server.close();
  }
}
