import type { ComponentType } from "react";
import type { HeaderBuilder } from "../headers/header";

/** One line of the route tables. */
export interface Route {
  /** Reads the screen when it is first opened. */
  screen: () => ComponentType;
  /** None: the screen fills the phone. */
  header?: HeaderBuilder;
  /** The screens inside have headers of their own. */
  headersInside?: boolean;
  /** Appears at once, without sliding in. */
  still?: boolean;
  /** Can be left through its back arrow only. */
  holdsBack?: boolean;
}
