export const pause = (seconds: number) => new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000));

/** The result, or nothing when it takes longer; the work goes on all the same. */
export function within<Result>(seconds: number, work: Promise<Result>): Promise<Result | undefined> {
  let timer: Parameters<typeof clearTimeout>[0];
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, seconds * 1000);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

/** For what nobody needs to wait for: people go on after 5 seconds at the latest. */
export const briefly = <Result>(work: Promise<Result>) => within(5, work);
