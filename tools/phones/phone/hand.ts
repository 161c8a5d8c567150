// What a user does with a phone. A touch goes straight to its view, whatever lies over it.
import { setTimeout as sleep } from "node:timers/promises";
import { isSwitch, nameOf, roleOf, type View } from "../layout/view.ts";
import type { Phone } from "./Phone.ts";

/** Longer than the time within which the app takes a second press for a slip. In milliseconds. */
const betweenPresses = 320;

/** Whether a name contains these words, whatever their case, or matches the pattern. */
export const fits = (wish: string | RegExp, name: string) =>
  typeof wish === "string" ? name.toLowerCase().includes(wish.toLowerCase()) : wish.test(name);

/** Looks for the view again once the screen is at rest: it may have been on a screen that was just closing. */
export async function touch(phone: Phone, find: () => Promise<View>, milliseconds = 30): Promise<void> {
  await find();
  await phone.settle(betweenPresses);
  const view = await find();
  const { tag, props } = view;
  const { width, height, left, top } = view.frame;
  if (width <= 0 || height <= 0) throw new Error(`"${nameOf(view)}" can't be pressed: it has no size`);
  if (isSwitch(view))
    return phone.engine.ask("fire", tag, "topChange", { value: !(props.value ?? props.on) });

  const [locationX, locationY] = [width / 2, height / 2];
  const place = {
    identifier: 0,
    target: tag,
    locationX,
    locationY,
    pageX: left + locationX,
    pageY: top + locationY,
  };
  const fire = (type: string, touches: object[]) => {
    const finger = { ...place, timestamp: performance.now() };
    return phone.engine.ask("fire", tag, type, { ...finger, touches, changedTouches: [finger] });
  };
  await fire("topTouchStart", [place]);
  await sleep(milliseconds);
  await fire("topTouchEnd", []);
  await phone.settle();
}

const isControl = (view: View) =>
  /^(button|link|tab|menuitem|checkbox|radio|switch)$/.test(roleOf(view) ?? "") &&
  !view.props.accessibilityState?.disabled;

/** Presses the first control with these words, or chooses them in the system's action sheet. */
export async function press(phone: Phone, words: string | RegExp): Promise<void> {
  const control = () => phone.views.find((view) => isControl(view) && fits(words, nameOf(view)));
  const option = () => phone.systemDialog?.options.findIndex((name) => fits(words, name)) ?? -1;
  await phone.until(() => (phone.systemDialog ? option() >= 0 : control()), words);
  if (!phone.systemDialog) return touch(phone, () => phone.until(control, words));
  phone.systemDialog.choose(option());
  phone.systemDialog = undefined;
  await phone.settle();
}

export async function type(phone: Phone, { tag, props }: View, text: string): Promise<void> {
  await phone.engine.ask("fire", tag, "topFocus");
  await phone.engine.ask("fire", tag, "topChange", {
    text,
    eventCount: (props.mostRecentEventCount ?? 0) + 1,
  });
  await phone.settle(100);
}

/** Scrolls every upright list to this distance from its top. */
export async function scroll(phone: Phone, distance: number): Promise<void> {
  const sizeOf = ({ frame: { width, height } }: View) => ({ width, height });
  for (const list of phone.views.filter(({ name }) => name === "RCTScrollView")) {
    const content = list.children.at(-1) ?? list;
    await phone.engine.ask("fire", list.tag, "topScroll", {
      contentOffset: { x: 0, y: Math.max(0, Math.min(distance, content.frame.height - list.frame.height)) },
      contentSize: sizeOf(content),
      layoutMeasurement: sizeOf(list),
      contentInset: {},
      zoomScale: 1,
    });
  }
}
