/*
 * Carries the app's HTTP requests and WebSockets to a single service and reports socket and
 * connectivity changes through the `emit` it was given. Addresses the app was built with are
 * rewritten to the service's host, and any other host counts as unreachable, as does everything
 * while offline. A matching route answers an HTTP request in place of the service. `running` and
 * `lastReply` tell the phone when loading has come to rest.
 */
import { builtFor, type HttpReply, type HttpRequest } from "../protocol.ts";

/** Stands in for the service. The request stays open until one of the two is called. */
export type Route = (request: {
  abort(): void;
  fulfill(reply: { status: number; json: object }): void;
}) => unknown;

function formOf(parts: NonNullable<HttpRequest["parts"]>): FormData {
  const form = new FormData();
  // An empty `string` is still text, as only a missing one makes a file. Each file holds 2,000
  // zero bytes, and `my picture.png` is sent as `my%20picture.png`.
  for (const { fieldName, string, name = "", type } of parts) {
    // Phones send file names percent-encoded.
    form.append(fieldName, string ?? new File([Buffer.alloc(2_000)], encodeURIComponent(name), { type }));
  }
  return form;
}

/** A phone's connection. It reaches the phone's own service and nothing else. */
export class Network {
  readonly routes: { address: RegExp; route: Route }[] = [];
  isOnline = true;
  /** The number of requests that the service is working on. */
  running = 0;
  lastReply = 0;
  readonly #host: string;
  readonly #emit: (name: string, data: object) => void;
  readonly #sockets = new Map<number, WebSocket>();

  constructor(serviceUrl: string, emit: (name: string, data: object) => void) {
    this.#host = new URL(serviceUrl).host;
    this.#emit = emit;
  }

  get connectivity() {
    const { isOnline } = this;
    return {
      type: isOnline ? "wifi" : "none",
      isConnected: isOnline,
      isInternetReachable: isOnline,
      details: {},
    };
  }

  setOnline(isOnline: boolean): void {
    // Has to change before the sockets close: `onclose` reads it to report a broken connection
    // instead of an orderly end.
    this.isOnline = isOnline;
    if (!isOnline) for (const socket of this.#sockets.values()) socket.close();
    this.#emit("netInfo.networkStatusDidChange", this.connectivity);
  }

  async http({ method, url, headers, body, parts }: HttpRequest): Promise<HttpReply> {
    const address = this.#real(url);
    if (!address) throw new Error("Unable to resolve host");
    // The route added last wins, so a later one can override an earlier. Patterns are tested
    // against the address as the app wrote it, before the host is replaced.
    const { route } = this.routes.findLast((each) => each.address.test(url)) ?? {};
    if (route) {
      // Isn't counted in `running`, so a route that holds its request open doesn't keep the phone
      // from settling.
      return new Promise((resolve, abort) =>
        route({
          abort,
          fulfill: ({ status, json }) => resolve({ status, headers: [], text: JSON.stringify(json) }),
        }),
      );
    }
    // The app's content type is left out for forms, because `fetch` must write its own with the
    // boundary it has chosen.
    const content = parts
      ? { headers: headers.filter(([name]) => !/content-type/i.test(name)), body: formOf(parts) }
      : { headers, body };
    this.running++;
    try {
      const reply = await fetch(address, { method, ...content });
      // Turns the service's host back into the one the app knows, so that links in a reply work
      // when the app requests them.
      const text = (await reply.text()).replaceAll(this.#host, builtFor);
      return { status: reply.status, headers: [...reply.headers], text };
    } finally {
      this.running--;
      this.lastReply = Date.now();
    }
  }

  openSocket(id: number, url: string): void {
    const address = this.#real(url);
    if (!address || !url.includes("/socket")) {
      this.#emit("websocketFailed", { id, message: "No connection" });
      return;
    }
    const socket = new WebSocket(address);
    this.#sockets.set(id, socket);
    const emit = (name: string, data: object) => {
      // Silences a socket whose id was dropped or given to a newer one.
      if (this.#sockets.get(id) === socket) this.#emit(name, { id, ...data });
    };
    socket.onopen = () => emit("websocketOpen", { protocol: "" });
    socket.onmessage = ({ data }) => emit("websocketMessage", { type: "text", data });
    // Code 1006 stands for a connection that was lost without a closing handshake.
    socket.onclose = ({ code }) =>
      code === 1006 || !this.isOnline
        ? emit("websocketFailed", { message: "Broken" })
        : emit("websocketClosed", { code, reason: "" });
  }

  socket = (id: number) => this.#sockets.get(id);

  /** When the app ends. It hears nothing of this. */
  dropSockets(): void {
    for (const socket of this.#sockets.values()) socket.close();
    this.#sockets.clear();
  }

  /** Undefined if the address can't be reached. */
  #real(url: string): string | undefined {
    const address = url.replace(builtFor, this.#host);
    return this.isOnline && URL.parse(address)?.host === this.#host ? address : undefined;
  }
}
