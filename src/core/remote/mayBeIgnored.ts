/**
 * Prevents "unhandled rejection" reports for callers that don't await the promise. The failure must be shown elsewhere.
 */
export function mayBeIgnored<Result>(promise: Promise<Result>): Promise<Result> {
  promise.catch(() => undefined);
  return promise;
}
