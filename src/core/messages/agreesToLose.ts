import { Strings } from "../texts";
import { confirm } from "./confirm";

/** Asks for confirmation before unsaved changes are discarded. */
export const agreesToLose = ({ TITLE, TEXT, BUTTON }: Record<"TITLE" | "TEXT" | "BUTTON", string>) =>
  confirm({ title: TITLE, text: TEXT, confirmText: BUTTON, cancelText: Strings.APP_NOTICES.KEEP_WRITING });
