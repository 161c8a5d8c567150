// What the app tells and asks its user outside of a screen: the message dialog, questions and toasts.
export { agreesToLose } from "./agreesToLose";
export { type Asked, confirm, onConfirm } from "./confirm";
export { errorHandler } from "./errorHandler";
export { tell, tellFailure } from "./tellFailure";
export { onToast, showToast, type Toast } from "./toast";
