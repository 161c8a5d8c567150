// How React Native and Expo find native modules and views.
import type { Launch } from "../protocol.ts";
import { EventEmitter } from "./EventEmitter.ts";
import { phone, provide } from "./host.ts";

/** One part of the native side. Modules need only the methods whose answer matters: the others do nothing. */
export type Fake = (launch: Launch) => {
  globals?: object;
  /** React Native's modules by name. */
  modules?: Record<string, object>;
  /** Modules whose unwritten methods return a promise. */
  asyncModules?: Record<string, object>;
  expoModules?: Record<string, object>;
  /** Views of libraries for the old architecture, with the names of their props and events. */
  legacyViews?: Record<string, string[]>;
};

export const constants = (values: object) => ({ getConstants: () => values });

/** Modules that must exist, though no answer of theirs matters. */
export const idle = (...names: string[]) => Object.fromEntries(names.map((name) => [name, {}]));

/** Fills in the unwritten methods, and tells the phone of each call. */
function completed(name: string, written: object, isAsync: boolean) {
  const isChatty = /Animated|Cxx/.test(name);
  return new Proxy(written, {
    get(_, key) {
      const member = Reflect.get(written, key);
      // Capitals begin classes and constants; "then" and the like are probed for by the language and by libraries.
      if (typeof key !== "string" || /^([A-Z]|then|toJSON|\$\$|__)/.test(key)) return member;
      if (key in written && typeof member !== "function") return member;
      return (...given: unknown[]) => {
        if (!isChatty) phone.tell("called", key);
        if (member) return member.apply(written, given);
        if (key === "getConstants") return {};
        return isAsync ? Promise.resolve() : undefined;
      };
    },
  });
}

const allCompleted = (modules: Record<string, object> = {}, isAsync = true) =>
  Object.fromEntries(Object.entries(modules).map(([name, each]) => [name, completed(name, each, isAsync)]));

const events = (props: string[]) =>
  Object.fromEntries(
    props
      .filter((name) => /^on/.test(name))
      .map((name) => [`top${name.slice(2)}`, { registrationName: name }]),
  );
const each = (names: string[], value: unknown) => Object.fromEntries(names.map((name) => [name, value]));

const expoModules: Record<string, object> = {};
export const emitFromExpo = (module: string, name: string, data: object) =>
  (expoModules[module] as EventEmitter).emit(name, data);

export function install(fakes: Fake[], launch: Launch): void {
  const nativeModuleProxy = {};
  const legacyViews: Record<string, object> = {};
  for (const fake of fakes.map((make) => make(launch))) {
    provide(fake.globals ?? {});
    Object.assign(nativeModuleProxy, allCompleted(fake.modules, false), allCompleted(fake.asyncModules));
    for (const [name, written] of Object.entries(fake.expoModules ?? {}))
      expoModules[name] = completed(name, Object.assign(new EventEmitter(), written), true);
    for (const [name, props] of Object.entries(fake.legacyViews ?? {}))
      legacyViews[name] = { NativeProps: each(props, "mixed"), directEventTypes: events(props) };
  }
  provide({
    nativeModuleProxy,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () =>
      launch.platform === "ios"
        ? { ...legacyViews }
        : { ViewManagerNames: [], LazyViewManagersEnabled: true },
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => legacyViews[name] ?? null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({ bubblingEventTypes: {}, directEventTypes: {} }),
    expo: {
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject: class extends EventEmitter {},
      SharedRef: class extends EventEmitter {},
      uuidv4: () => String(Math.random()),
      modules: expoModules,
      // The same for all of Expo's views: pictures and gradients.
      getViewConfig: () => ({
        validAttributes: each(["source", "contentFit", "tintColor", "colors", "accessibilityLabel"], true),
        directEventTypes: events(["onLoad", "onError", "onLoadStart", "onDisplay"]),
      }),
    },
  });
}
