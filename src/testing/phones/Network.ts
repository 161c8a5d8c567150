import { connect, createServer, type Server, type Socket } from "node:net";

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

const atOnce = Promise.resolve();
const never = new Promise<void>(() => undefined);

interface Line {
  /** What the connection has still to bring, in its order. */
  way: Promise<void>;
  /** What the service says no longer gets through. */
  isDeaf?: boolean;
}

const usualLine = (): Line => ({ way: atOnce });

/**
 * What becomes of connections in a silence: what was on its way comes late, even if its sender has given up by then;
 * or nothing gets through any more; or the service goes on hearing the phone, and the phone hears nothing.
 */
export type Silence = "late" | "dead" | "deaf";

/** The way from one phone to the service, which can break at any moment. */
export class Network {
  #isUp = true;
  #connections = new Set<Socket>();
  #server: Server;
  #lines = new Set<Line>();
  /** How connections begin at present. */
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

  /** Cuts whatever is open, half-sent requests included. */
  cut() {
    for (const connection of this.#connections) connection.destroy();
  }

  /**
   * Nothing gets through for a while, and neither side is told. `open`: what becomes of the connections that stand;
   * `begun`: of those that the phone tries to open meanwhile.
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
