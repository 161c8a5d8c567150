import type { ComponentType } from "react";
import type { HeaderBuilder } from "../headers/header";

/** An entry of the route tables. */
export interface Route {
  /** Loads the screen's code when it is first opened. */
  screen: () => ComponentType;
  /** Missing: the screen has no header. */
  header?: HeaderBuilder;
  /** For nested navigators whose screens have their own headers. */
  headersInside?: boolean;
  /** Without animation. */
  still?: boolean;
  /** No swipe gesture or hardware back button: only the back arrow in the header leaves the screen. */
  holdsBack?: boolean;
}
