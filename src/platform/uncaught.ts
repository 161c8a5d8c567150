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

/** Hears of errors that nobody caught, before the phone's own handling of them. */
export function watchUncaught(report: (reason: unknown) => void) {
  const { ErrorUtils, HermesInternal } = globalThis as unknown as Engine;
  const before = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    report(error);
    before?.(error, isFatal);
  });
  // While developing, React Native's own tracker shows rejected promises on the screen.
  if (!__DEV__) {
    HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, reason) => report(reason),
    });
  }
}
