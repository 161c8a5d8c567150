// What the app tells its user outside of a screen: the message dialog and toasts.
export { errorHandler } from "./errorHandler";
export { onToast, showToast, type Toast } from "./toast";
export { toastFailure } from "./toastFailure";
