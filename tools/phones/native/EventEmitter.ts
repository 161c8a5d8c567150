type Listener = (...given: unknown[]) => void;

/** The base of Expo's modules and shared objects. */
export class EventEmitter {
  /** Not private, as the methods are also called through a proxy. */
  __listeners: Record<string, Set<Listener>> = {};

  addListener(name: string, hear: Listener) {
    this.__listeners[name] ??= new Set();
    this.__listeners[name].add(hear);
    return { remove: () => this.removeListener(name, hear) };
  }

  removeListener(name: string, hear: Listener) {
    this.__listeners[name]?.delete(hear);
  }

  removeAllListeners(name: string) {
    this.__listeners[name]?.clear();
  }

  emit(name: string, ...given: unknown[]) {
    for (const hear of [...(this.__listeners[name] ?? [])]) hear(...given);
  }
}
