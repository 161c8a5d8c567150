import { setTimeout as sleep } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";
import { type Builds, crashReportsUrl } from "../builds.ts";
import { layOut } from "../layout/layOut.ts";
import { misfits } from "../layout/misfits.ts";
import {
  holdsText,
  isField,
  isRawText,
  isText,
  nameOf,
  reachable,
  type View,
  withDescendants,
} from "../layout/view.ts";
import type { Device, Frame, Launch, NativeView, PickedFile, Services } from "../protocol.ts";
import { Engine } from "./Engine.ts";
import { Network } from "./Network.ts";
import { eventsOf } from "./viewEvents.ts";

/** Headers get their handlers through the route's parameters on purpose, and there are no developer tools. */
const harmless = /Non-serializable values|devtools websocket/;

/** In milliseconds. */
const longestSettling = 8_000;
const longestSearch = 20_000;

function crashIn(report = "") {
  const [{ message, stacktrace }] = JSON.parse(report).events[0].exceptions;
  return [message, ...stacktrace.map(({ method }: { method: string }) => `at ${method}`)].join("\n");
}

/** A fake phone: runs the app, keeps its data between starts, lays out its views, and notes all that goes wrong. */
export class Phone {
  readonly device: Device;
  readonly network: Network;
  readonly complaints = new Set<string>();
  /** The methods of native modules that the app has called. */
  readonly called = new Set<string>();
  readonly toasts: string[] = [];
  stored = new Map<string, string>();
  permission: Launch["permission"] = "granted";
  /** What the user chooses in any picker. */
  file: PickedFile = { name: "my picture.png", mimeType: "image/png", size: 2_000 };
  /** The open action sheet or alert. */
  systemDialog?: { options: string[]; choose(place: number): void };
  readonly #builds: Builds;
  #engine?: Engine;
  #roots: View[] = [];
  #byTag = new Map<number, View>();
  #lastDrawn = 0;

  constructor(device: Device, builds: Builds, serviceUrl: string) {
    this.device = device;
    this.#builds = builds;
    this.network = new Network(serviceUrl, (name, data) => this.#engine?.tell("emit", name, data));
  }

  get engine(): Engine {
    if (!this.#engine) throw new Error("The app isn't running");
    return this.#engine;
  }

  /** The views that the user can reach. */
  get views(): View[] {
    return reachable(this.#roots);
  }

  get text(): string {
    return this.views.filter(isText).map(nameOf).filter(Boolean).join(" | ");
  }

  /** Starts the app anew. */
  async start(cause: Pick<Launch, "link" | "notification"> = {}): Promise<void> {
    await this.stop();
    const { device, permission, stored } = this;
    this.#engine = new Engine(this.#builds.nativeSide, this.#services);
    const bundle = this.#builds[device.platform];
    await this.engine.ask("start", { ...device, ...cause, permission, bundle, stored: [...stored] });
    await this.settle();
  }

  async stop(): Promise<void> {
    this.network.dropSockets();
    await this.#engine?.stop();
    this.#engine = undefined;
    this.#roots = [];
    this.#byTag.clear();
  }

  /** Waits until nothing was drawn or loaded for `quiet` milliseconds. */
  async settle(quiet = 250): Promise<void> {
    const { network } = this;
    for (const end = Date.now() + longestSettling; Date.now() < end; ) {
      // An engine that is busy is silent too. Twice, as it shows its views a moment after it has made them.
      for (const pause of [quiet / 2, 20]) {
        await sleep(pause);
        await this.engine.ask("ping");
      }
      if (network.running === 0 && Date.now() - Math.max(this.#lastDrawn, network.lastReply) > quiet) return;
    }
  }

  async until<Found>(find: () => Found, what: string | RegExp): Promise<NonNullable<Found>> {
    for (const end = Date.now() + longestSearch; Date.now() < end; await sleep(50)) {
      const found = find();
      if (found) return found;
    }
    throw new Error(`Not reached: ${what}\nShown: ${this.text.slice(0, 300)}`);
  }

  /** Complains of what doesn't fit on the screen as it stands. */
  async inspect(): Promise<void> {
    await this.settle(500);
    for (const misfit of misfits(this.views)) this.#complain("layout", misfit);
  }

  #complain(kind: string, text: string) {
    if (!harmless.test(text)) this.complaints.add(`${kind}: ${text}`);
  }

  #show(roots: NativeView[]) {
    this.#lastDrawn = Date.now();
    this.#roots = layOut(roots, this.device);
    const views = withDescendants(this.#roots);
    const before = this.#byTag;
    this.#byTag = new Map(views.map((view) => [view.tag, view]));
    const moved = views.filter(({ tag, frame }) => !isDeepStrictEqual(before.get(tag)?.frame, frame));
    this.engine.tell(
      "laidOut",
      moved.map(({ tag, frame }): [number, Frame] => [tag, frame]),
    );
    for (const view of views) {
      const { tag, parent, props } = view;
      for (const event of eventsOf(view, before.get(tag), this.device))
        this.engine.tell("fire", tag, ...event);
      if (isRawText(view) && parent && !holdsText(parent) && !isField(parent))
        this.#complain("raw text", `"${props.text}" stands in ${parent.name}, outside of <Text>`);
    }
  }

  readonly #services: Services = {
    complain: (kind, text) => this.#complain(kind, text),
    called: (method) => this.called.add(method),
    show: (roots) => this.#show(roots),
    store: (key, value) => (value === null ? this.stored.delete(key) : this.stored.set(key, value)),
    connectivity: () => this.network.connectivity,
    http: async (request) => {
      if (request.url !== crashReportsUrl) return this.network.http(request);
      this.#complain("crash report", crashIn(request.body));
      return { status: 200, headers: [], text: "" };
    },
    openSocket: (id, url) => this.network.openSocket(id, url),
    sendOnSocket: (id, text) => this.network.socket(id)?.send(text),
    closeSocket: (id) => this.network.socket(id)?.close(),
    pickFile: () => this.file,
    toast: (text) => this.toasts.push(text),
    systemDialog: (options) =>
      new Promise((choose) => {
        this.systemDialog = { options, choose };
      }),
  };
}
