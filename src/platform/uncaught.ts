interface Engine {
  ErrorUtils?: {
    getGlobalHandler(): (error: unknown, isFatal?: boolean) => void;
    setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
  };
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean;
      onUnhandled(id: number, reason: unknown): void;
    }): void;
  };
}

/** Reports uncaught errors, then passes them on to React Native's default handler. */
export function watchUncaught(report: (reason: unknown) => void) {
  const { ErrorUtils, HermesInternal } = globalThis as unknown as Engine;
  const before = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    report(error);
    before?.(error, isFatal);
  });
  // In development React Native's own tracker shows unhandled rejections.
  if (!__DEV__) {
    HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, reason) => report(reason),
    });
  }
}
