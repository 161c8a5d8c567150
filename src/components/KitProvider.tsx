import type { ReactNode } from "react";
import { KeyboardProvider } from "../platform/keyboard";
import { ActionSheets } from "./dialogs/ActionSheets";
import { Toasts } from "./dialogs/Toasts";

/** What the kit needs once around the whole app: the keyboard's height, choices and toasts. */
export function KitProvider({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      {children}
      <ActionSheets />
      <Toasts />
    </KeyboardProvider>
  );
}
