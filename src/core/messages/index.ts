// Messages outside of screens: the message dialog, confirmations and toasts.
export { agreesToLose } from "./agreesToLose";
export { type Asked, confirm, onConfirm } from "./confirm";
export { errorHandler } from "./errorHandler";
export { tell, tellFailure } from "./tellFailure";
export { onToast, showToast, type Toast } from "./toast";
