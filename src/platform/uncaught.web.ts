/** Reports uncaught errors and unhandled rejections. */
export function watchUncaught(report: (reason: unknown) => void) {
  globalThis.addEventListener?.("error", ({ error }) => report(error));
  globalThis.addEventListener?.("unhandledrejection", ({ reason }) => report(reason));
}
