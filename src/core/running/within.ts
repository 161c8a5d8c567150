export const pause = (seconds: number) => new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000));

/** Result of `work`, or undefined after a timeout. The work itself isn't cancelled. */
export function within<Result>(seconds: number, work: Promise<Result>): Promise<Result | undefined> {
  let timer: Parameters<typeof clearTimeout>[0];
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, seconds * 1000);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

/** Waits at most 5 seconds, for work that must not block the user. */
export const briefly = <Result>(work: Promise<Result>) => within(5, work);
