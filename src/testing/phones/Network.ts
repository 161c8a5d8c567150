import { connect, createServer, type Server, type Socket } from "node:net";

/** The way from one phone to the service, which can break at any moment. */
export class Network {
  #isUp = true;
  #connections = new Set<Socket>();
  #server: Server;

  constructor(servicePort: number) {
    this.#server = createServer((phone) => {
      if (!this.#isUp) {
        phone.destroy();
        return;
      }
      const service = connect(servicePort, "127.0.0.1");
      phone.pipe(service).pipe(phone);
      for (const [end, other] of [
        [phone, service],
        [service, phone],
      ] as const) {
        this.#connections.add(end);
        end.on("error", () => other.destroy());
        end.on("close", () => {
          this.#connections.delete(end);
          other.destroy();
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
