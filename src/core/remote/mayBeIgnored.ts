/** A promise that need not be caught: whoever does not wait for it has been told of a failure otherwise. */
export function mayBeIgnored<Result>(promise: Promise<Result>): Promise<Result> {
  promise.catch(() => undefined);
  return promise;
}
