/*
 * Wraps the `__host` global that the engine provides, and opens the line to the phone over its
 * `write`. The other fakes reach timers, the phone and the app's event emitter through these few
 * helpers.
 */
import type { Host } from "../engine.ts";
import { Line } from "../line.ts";
import type { Services } from "../protocol.ts";

declare const __host: Host;
declare const __rctDeviceEventEmitter: { emit(name: string, data: unknown): void };

export const host = __host;
export const phone = new Line<Services>(host.write);

/** Sends the app an event of a native module. */
export const emit = (name: string, data: unknown) => __rctDeviceEventEmitter.emit(name, data);

/**
 * Runs the work from a timer of 0 ms, so the caller's code finishes first.
 */
export const later = (work: () => void) => host.startTimer(work, 0, false);
export const nothing = () => undefined;
export const provide = (globals: object) => void Object.assign(globalThis, globals);
