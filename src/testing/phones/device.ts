// What the app finds on its phone. Stored values lie in a folder, so that they outlast the thread of the app.
import { readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { workerData } from "node:worker_threads";
import "../browser";

// Time flies here, so that a test can wait for what takes the app's patience.
const pace = 20;
const { setTimeout, setInterval } = globalThis;
const now = Date.now.bind(Date);
const started = now();
Object.assign(globalThis, {
  setTimeout: (step: () => void, milliseconds = 0, ...values: unknown[]) =>
    setTimeout(step, milliseconds / pace, ...(values as [])),
  setInterval: (step: () => void, milliseconds = 0, ...values: unknown[]) =>
    setInterval(step, milliseconds / pace, ...(values as [])),
});
Date.now = () => started + (now() - started) * pace;

/** As on Android, a socket that is closed before it has opened says nothing, and opens all the same. */
class PhoneWebSocket extends WebSocket {
  #isClosing = false;
  override get readyState() {
    return this.#isClosing && super.readyState === WebSocket.CONNECTING
      ? WebSocket.CLOSING
      : super.readyState;
  }
  override close(code?: number, reason?: string) {
    if (super.readyState === WebSocket.CONNECTING) this.#isClosing = true;
    else super.close(code, reason);
  }
}
globalThis.WebSocket = PhoneWebSocket;

const fileOf = (key: string) => join(workerData.folder, encodeURIComponent(key));

for (const name of readdirSync(workerData.folder)) {
  localStorage.setItem(decodeURIComponent(name), readFileSync(join(workerData.folder, name), "utf8"));
}
let limit = Number.POSITIVE_INFINITY;
function taken() {
  const keys = Array.from({ length: localStorage.length }, (_, place) => localStorage.key(place) ?? "");
  return keys.reduce((sum, key) => sum + key.length + (localStorage.getItem(key)?.length ?? 0), 0);
}
/** Pictures and videos fill the phone until it is switched off; the app has room for so many characters more. */
export function fillStorage(room: number) {
  limit = taken() + room;
}

const { setItem, removeItem } = localStorage;
Object.assign(localStorage, {
  setItem(key: string, value: string) {
    const before = localStorage.getItem(key);
    const more = value.length - (before?.length ?? -key.length);
    if (more > 0 && taken() + more > limit) throw new Error("QuotaExceededError");
    setItem(key, value);
    writeFileSync(fileOf(key), value);
  },
  removeItem(key: string) {
    removeItem(key);
    rmSync(fileOf(key), { force: true });
  },
});
