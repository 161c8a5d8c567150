import { connect, createServer, type Server, type Socket } from "node:net";

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** The way from one phone to the service, which can break at any moment. */
export class Network {
  #isUp = true;
  #connections = new Set<Socket>();
  #server: Server;
  /** What each connection has still to bring, in its order. */
  #lines = new Set<{ way: Promise<void> }>();
  #gap = Promise.resolve();

  constructor(servicePort: number) {
    this.#server = createServer((phone) => {
      if (!this.#isUp) {
        phone.destroy();
        return;
      }
      const service = connect(servicePort, "127.0.0.1");
      const line = { way: this.#gap };
      this.#lines.add(line);
      for (const [end, other] of [
        [phone, service],
        [service, phone],
      ] as const) {
        const bring = (step: () => void) => {
          line.way = line.way.then(step);
        };
        this.#connections.add(end);
        end.on("data", (data) => bring(() => void (other.destroyed || other.write(data))));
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
   * Nothing gets through for a while, and neither side is told. What was on its way comes late, up to as long
   * again after the gap, even if its sender has given up by then; or the open connections stay dead.
   */
  fallSilent(milliseconds: number, { after }: { after: "late" | "dead" }) {
    const rest = after === "late" ? pause(milliseconds * 1.9) : new Promise<void>(() => undefined);
    for (const line of this.#lines) line.way = line.way.then(() => rest);
    this.#gap = pause(milliseconds);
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
