/**
 * Timeout that restarts with each sign of life, so that slow replies aren't cut off. Replaces the platforms' own
 * timeouts, which differ.
 */
export async function withPatience<Result>(
  seconds: number,
  work: (signal: AbortSignal, signOfLife: () => void) => Promise<Result>,
  controller = new AbortController(),
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const signOfLife = () => {
    clearTimeout(timer);
    timer = setTimeout(() => controller.abort(), seconds * 1000);
  };
  signOfLife();
  try {
    return await work(controller.signal, signOfLife);
  } finally {
    clearTimeout(timer);
  }
}
