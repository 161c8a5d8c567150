/** Events between screens that don't import each other, with their arguments. */
interface Events {
  /** Highlights an entry of the drawer; -1 or null: none. */
  setSideMenuItemIndex: [index: number | null];
  updateProfile: [];
  /** The forum was opened from the menu. */
  forumVisited: [];
  /** The user has created a thread in the forum. */
  threadBegun: [];
  resetReportModeration: [];
  /** A notification of the open conversation was tapped. */
  messageAnnounced: [];
}

type Listener<Name extends keyof Events> = (...details: Events[Name]) => void;
const listeners = new Map<keyof Events, Set<Listener<never>>>();

export const emitter = {
  emit<Name extends keyof Events>(name: Name, ...details: Events[Name]) {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<Name>)(...details);
  },
  /** Returns the function that unsubscribes. */
  on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void {
    const heard = listeners.get(name) ?? new Set();
    listeners.set(name, heard.add(listener));
    return () => heard.delete(listener);
  },
};
