// As much of Playwright's `Page` as the steps of `tools/pictures/screens` use. A step that needs more adds it here.
import { setTimeout as sleep } from "node:timers/promises";
import { isOverlay, isText, isVideo, nameOf, roleOf, type View, withDescendants } from "../layout/view.ts";
import { fits, scroll, touch, type } from "../phone/hand.ts";
import type { Route } from "../phone/Network.ts";
import type { Phone } from "../phone/Phone.ts";

/**
 * What a caller asks of a view's name. `exact` has an effect only beside a string `name`.
 */
interface Wish {
  name?: string | RegExp;
  exact?: boolean;
}

/**
 * A wish without a name lets every view through. With `exact`, a string has to equal the whole
 * name; a pattern goes to `fits` even then, because it states its own limits.
 */
const isNamed = (view: View, { name, exact }: Wish) =>
  name === undefined ||
  (exact && typeof name === "string" ? nameOf(view) === name : fits(name, nameOf(view)));

const nothing = async () => {};

/**
 * Locators hold a search, not a view. Each action runs the search again on the phone's current
 * views, so a locator made before a screen changed still finds what is there afterwards.
 */
export class PhonePage {
  readonly #phone: Phone;
  /**
   * Set by a locator's `fill` and read by `keyboard.press`, so a step has to fill a field before
   * it presses return. Until then the event goes to tag 0.
   */
  #field?: View;

  constructor(phone: Phone) {
    this.#phone = phone;
  }

  getByRole = (role: string, wish: Wish = {}) => this.#byRole(() => this.#phone.views, role, wish);

  getByText = (name: string | RegExp, { exact }: Wish = {}) =>
    this.#locator(
      () => this.#phone.views.filter((view) => isText(view) && isNamed(view, { name, exact })),
      name,
    );

  locator(selector: "video"): Locator;
  locator(selector: "input[type=date]"): Pick<Locator, "fill">;
  locator(selector: string) {
    if (selector === "video") return this.#locator(() => this.#phone.views.filter(isVideo), selector);
    if (selector === "input[type=date]") return { fill: (day: string) => this.#chooseDay(day) };
    throw new Error(`Phones know no "${selector}"`);
  }

  /** Of the functions that steps run in a page, only the search for the navigators means something on a phone. */
  evaluate<Argument, Result>(work: (argument: Argument) => Result, argument: Argument) {
    if (work.name !== "navigators") return this.#phone.settle();
    // The function travels as its source text, so it can use its argument but nothing from the
    // scope around it.
    return this.#phone.engine.ask("evaluate", String(work), argument);
  }

  async route(address: string | RegExp, route: Route) {
    const pattern = typeof address === "string" ? new RegExp(address.replaceAll("*", "")) : address;
    this.#phone.network.routes.push({ address: pattern, route });
  }

  /** For a file chooser: the phone's pickers answer by themselves. */
  waitForEvent = async () => ({ setFiles: nothing });
  waitForTimeout = (milliseconds: number) => sleep(milliseconds);
  viewportSize = () => this.#phone.device;

  /** Steps shrink the window in place of a keyboard. */
  setViewportSize = ({ height }: { height: number }) =>
    this.#phone.engine.ask("emit", "keyboardDidShow", {
      endCoordinates: { screenY: height, height: this.#phone.device.height - height },
    });

  clock = { setFixedTime: (time: number) => this.#phone.engine.ask("setClock", time) };
  mouse = {
    move: nothing,
    down: nothing,
    wheel: (_: number, distance: number) => scroll(this.#phone, distance),
  };
  /** The return key, in the field that was filled last. */
  keyboard = { press: () => this.#phone.engine.ask("fire", this.#field?.tag ?? 0, "topSubmitEditing") };

  /** Android's dialog answers by itself. */
  async #chooseDay(day: string) {
    const phone = this.#phone;
    if (phone.device.platform !== "ios") return;
    const { tag } = await phone.until(
      () => phone.views.find(({ name }) => name === "RNDateTimePicker"),
      "a date",
    );
    // A day without a time is parsed as midnight in UTC, and the offset of 0 matches that, so
    // "2008-05-04" stays the fourth.
    await phone.engine.ask("fire", tag, "topChange", { timestamp: Date.parse(day), utcOffset: 0 });
  }

  #byRole(among: () => View[], role: string, wish: Wish): Locator {
    // An overlay passes for a dialog only as the first view of the list that is searched.
    const hasRole = (view: View, place: number) =>
      roleOf(view) === role || (role === "dialog" && place === 0 && isOverlay(view));
    const find = () => among().filter((view, place) => hasRole(view, place) && isNamed(view, wish));
    return this.#locator(find, `${role} ${wish.name ?? ""}`);
  }

  #locator(find: () => View[], what: string | RegExp): Locator {
    const one = () => this.#phone.until(() => find()[0], what);
    // Two slices, because `slice(-1)` keeps the last view for `last()`, while `slice(-1, 0)` would
    // be empty. A place beyond the end gives an empty list, and `one` goes on waiting.
    const nth = (place: number) => this.#locator(() => find().slice(place).slice(0, 1), what);
    return {
      nth,
      first: () => nth(0),
      last: () => nth(-1),
      // Unlike the actions, `all` and `count` don't wait: they take what is drawn now, which may
      // be nothing.
      all: async () => find().map((_, place) => nth(place)),
      count: async () => find().length,
      getByRole: (role, wish = {}) => this.#byRole(() => withDescendants(find()), role, wish),
      // Gives the words "true" or "false" as a browser's attribute does, since steps compare
      // strings.
      getAttribute: async () => String((await one()).props.accessibilityState?.checked),
      waitFor: one,
      hover: one,
      scrollIntoViewIfNeeded: one,
      click: ({ delay } = {}) => touch(this.#phone, one, delay),
      fill: async (text) => {
        this.#field = await one();
        await type(this.#phone, this.#field, text);
      },
    };
  }
}

interface Locator {
  nth(place: number): Locator;
  first(): Locator;
  last(): Locator;
  all(): Promise<Locator[]>;
  count(): Promise<number>;
  getByRole(role: string, wish?: Wish): Locator;
  getAttribute(name: "aria-checked"): Promise<string>;
  waitFor(): Promise<View>;
  hover(): Promise<View>;
  scrollIntoViewIfNeeded(): Promise<View>;
  click(options?: { delay?: number }): Promise<void>;
  fill(text: string): Promise<void>;
}
