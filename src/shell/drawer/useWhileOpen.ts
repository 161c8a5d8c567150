import { createContext, useContext } from "react";
import { type RootState, useAppSelector } from "../../core/state";

export const MenuIsSeen = createContext(true);

const asBefore = () => true;

/** Selects state for the menu. While the menu is hidden, state changes don't render it. */
export const useWhileOpen = <Value>(select: (state: RootState) => Value): Value =>
  useAppSelector(select, useContext(MenuIsSeen) ? undefined : asBefore);
