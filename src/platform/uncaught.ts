interface ErrorUtils {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
}

/** Hears of errors that nobody caught, before the phone's own handling of them. */
export function watchUncaught(report: (reason: unknown) => void) {
  const { ErrorUtils } = globalThis as unknown as { ErrorUtils?: ErrorUtils };
  const before = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    report(error);
    before?.(error, isFatal);
  });
}
