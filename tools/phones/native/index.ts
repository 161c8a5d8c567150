// The fake native side. It runs inside the engine before the app's bundle; each file beside this one fakes one thing.
import { described } from "../line.ts";
import type { Launch, Orders } from "../protocol.ts";
import { animations } from "./animations.ts";
import { clock, setClock } from "./clock.ts";
import { dialogs } from "./dialogs.ts";
import { files } from "./files.ts";
import { emit, host, nothing, phone } from "./host.ts";
import { install } from "./modules.ts";
import { network } from "./network.ts";
import { permissions } from "./permissions.ts";
import { push, tapNotification } from "./push.ts";
import { storage } from "./storage.ts";
import { system } from "./system.ts";
import { answerTwilio, twilio } from "./twilio.ts";
import { evaluate, fire, laidOut, views } from "./views.ts";
import { answerZoom, zoom } from "./zoom.ts";

declare const RN$AppRegistry: { runApplication(name: string, options: object): void };
declare const RN$stopSurface: (rootTag: number) => void;

/**
 * All fakes are made before the globals of the first one are provided. Where two provide the same
 * name, the later one in this list wins.
 */
const fakes = [
  animations,
  clock,
  dialogs,
  files,
  network,
  permissions,
  push,
  storage,
  system,
  twilio,
  views,
  zoom,
];

const mount = (rootTag: number) =>
  RN$AppRegistry.runApplication("main", { rootTag, initialProps: {}, fabric: true });

/**
 * What the phone may call by name over the line. `start` has to come first: the other orders rely
 * on the modules it installs or on the app it mounts.
 */
const orders: Orders = {
  start(launch: Launch) {
    // The native side has to stand before the bundle is loaded, as the bundle looks up globals and
    // modules while it runs. Mounting comes last, since the bundle registers `main`.
    install(fakes, launch);
    host.load(launch.bundle);
    mount(1);
  },
  // Stops the first surface and mounts the app under a new root tag, without loading the bundle
  // again, so the state of its modules survives.
  mountAgain() {
    RN$stopSurface(1);
    mount(11);
  },
  answerCall() {
    answerTwilio();
    answerZoom();
  },
  emit,
  evaluate,
  fire,
  laidOut,
  ping: nothing,
  setClock,
  tapNotification,
};

// Errors that nobody caught go to the phone as complaints, with their stack if they have one.
host.onUncaught((error) => phone.tell("complain", "uncaught", described(error)));
// A line is either a reply to an earlier `phone.ask` or a call of one of the orders.
host.onLine((line) => phone.receive(line, orders));
