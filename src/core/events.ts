/** What screens tell each other without knowing each other, and what goes with it. */
interface Events {
  /** Moves the drawer's highlight to an entry; -1 or null: none. */
  setSideMenuItemIndex: [index: number | null];
  updateProfile: [];
  /** The menu has led into the forum. */
  forumVisited: [];
  /** The user has begun a thread in the forum. */
  threadBegun: [];
  resetReportModeration: [];
}

type Listener<Name extends keyof Events> = (...details: Events[Name]) => void;
const listeners = new Map<keyof Events, Set<Listener<never>>>();

export const emitter = {
  emit<Name extends keyof Events>(name: Name, ...details: Events[Name]) {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<Name>)(...details);
  },
  /** Gives the way to stop listening. */
  on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void {
    const heard = listeners.get(name) ?? new Set();
    listeners.set(name, heard.add(listener));
    return () => heard.delete(listener);
  },
};
