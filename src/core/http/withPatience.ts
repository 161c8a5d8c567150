/**
 * Ends work that has shown no sign of life for so long. Phones and browsers count their own time limits
 * differently, and some would cut off a reply that is merely slow.
 */
export async function withPatience<Result>(
  seconds: number,
  work: (signal: AbortSignal, signOfLife: () => void) => Promise<Result>,
): Promise<Result> {
  const controller = new AbortController();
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
