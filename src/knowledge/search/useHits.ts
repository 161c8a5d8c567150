import { useCallback, useEffect, useRef, useState } from "react";
import { isOnline } from "../../core/connectivity";
import { useAppSelector } from "../../core/state";
import { forgetAnswers, type Hit, type Index, search } from "./hostedSearch";

interface Answer {
  /** Sequence number of the request. */
  number: number;
  hits: Hit[];
  failed: boolean;
}

/** Search results while typing. The previous results stay until newer ones arrive. */
export function useHits(index: Index, text: string) {
  const asked = useRef(0);
  const [answer, setAnswer] = useState<Answer | null>(null);
  const ask = useCallback(async () => {
    asked.current += 1;
    const number = asked.current;
    const found = await search(index, text).then(
      (hits) => ({ number, hits, failed: false }),
      () => ({ number, hits: [], failed: true }),
    );
    // Stale: ignore the error of an old request while a newer one is pending.
    if (found.failed && number < asked.current) return;
    setAnswer((shown) => (shown && shown.number > number ? shown : found));
  }, [index, text]);
  useEffect(() => void ask(), [ask]);
  const online = useAppSelector(isOnline);
  const hasFailed = answer?.failed === true;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only coming online is a reason to ask again
  useEffect(() => {
    if (online && hasFailed) void ask();
  }, [online]);
  useEffect(() => forgetAnswers, []);
  const retry = () => {
    setAnswer(null);
    void ask();
  };
  return { answer, retry };
}
