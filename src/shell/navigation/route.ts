import type { ComponentType } from "react";
import { back } from "../headers/controls";
import type { HeaderBuilder } from "../headers/header";

/** One line of the route tables. */
export interface Route {
  /** Reads the screen when it is first opened. Without one, a notice says that it is on its way. */
  screen?: () => ComponentType;
  /** None: the screen fills the phone. */
  header?: HeaderBuilder;
  /** The screens inside have headers of their own. */
  headersInside?: boolean;
  /** Appears at once, without sliding in. */
  still?: boolean;
  /** Can be left through its back arrow only. */
  holdsBack?: boolean;
}

export const onItsWay = () =>
  (require("../../components") as typeof import("../../components")).OnItsWayScreen;

/** Whoever opened a screen that does not exist yet needs a way back, whatever the header will become. */
export const headerAbove = ({ screen, header }: Route): HeaderBuilder | undefined =>
  screen ? header : (params) => ({ title: header?.(params).title, left: [back()] });
