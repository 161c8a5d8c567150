import type { ReactNode } from "react";
import { useFaces } from "../platform/fonts";
import { KeyboardProvider } from "../platform/keyboard";
import { ActionSheets } from "./dialogs/ActionSheets";
import { Toasts } from "./dialogs/Toasts";

/** What the kit needs once around the whole app: the keyboard's height, faces, choices and toasts. */
export function KitProvider({ children }: { children: ReactNode }) {
  useFaces();
  return (
    <KeyboardProvider>
      {children}
      <ActionSheets />
      <Toasts />
    </KeyboardProvider>
  );
}
