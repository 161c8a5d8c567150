// The fake device. Stored values are files, so that they survive the worker thread.
import { readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { workerData } from "node:worker_threads";
import "../browser";

// Timers run faster by this factor, so that tests can wait for the app's timeouts.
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

/** As on Android: a socket that is closed while connecting emits no event, and still opens. */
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
/** Simulates a full disk: the app can store only this many more characters, until the phone restarts. */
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
