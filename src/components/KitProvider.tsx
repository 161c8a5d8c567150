import type { ReactNode } from "react";
import { KeyboardProvider } from "../platform/views/keyboard";
import { ActionSheets } from "./dialogs/ActionSheets";
import { Confirmations } from "./dialogs/Confirmations";
import { Toasts } from "./dialogs/Toasts";

/** What the kit needs once around the whole app: the keyboard's height, choices, questions and toasts. */
export function KitProvider({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      {children}
      <ActionSheets />
      <Confirmations />
      <Toasts />
    </KeyboardProvider>
  );
}
