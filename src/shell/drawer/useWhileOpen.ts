import { createContext, useContext } from "react";
import { type RootState, useAppSelector } from "../../core/state";

/** Whether any of the menu can be seen. */
export const MenuIsSeen = createContext(true);

const asBefore = () => true;

/** Reads the state for the menu; what changes behind its back waits until it is opened. */
export const useWhileOpen = <Value>(select: (state: RootState) => Value): Value =>
  useAppSelector(select, useContext(MenuIsSeen) ? undefined : asBefore);
