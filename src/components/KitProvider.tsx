/*
 * Wraps the app's content in the keyboard context and mounts the dialog hosts after it. They are
 * inside the provider, so they can read that context just as the content does.
 */
import type { ReactNode } from "react";
import { KeyboardProvider } from "../platform/views/keyboard";
import { ActionSheets } from "./dialogs/ActionSheets";
import { AlertDialog } from "./dialogs/AlertDialog";
import { Confirmations } from "./dialogs/Confirmations";
import { Toasts } from "./dialogs/Toasts";

/** Root provider: keyboard height, action sheets, messages, confirmations and toasts. */
export function KitProvider({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      {children}
      <ActionSheets />
      <AlertDialog />
      <Confirmations />
      <Toasts />
    </KeyboardProvider>
  );
}
