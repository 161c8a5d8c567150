import { useLayoutEffect, useState } from "react";
import type { Resource } from "../../core/http";
import { useSingleRun } from "../../core/running";
import { type Thunk, useAppDispatch } from "../../core/state";
import type { Run } from "../records";
import { loadPage, moveTo, type QuestionPage } from "./page";

interface Options {
  opens: boolean;
  /** The first page is loaded after this. False: not yet, the user can retry. */
  after?: Thunk<Promise<boolean>>;
}

/**
 * A run's current question, with paging. The present page stays on screen until the next one is fully loaded; after a
 * failure the same button retries.
 */
export function useQuestion(loadRun: () => Thunk<Promise<Resource<Run>>>, { opens, after }: Options) {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState<QuestionPage>();
  const [step, busy] = useSingleRun((act: () => Promise<unknown>) => act());
  const load = async () => setPage(await dispatch(loadPage(loadRun, { opens })));
  const goTo = (questionId: string | number) =>
    step(async () => {
      if (page) await dispatch(moveTo(page, questionId));
      await load();
    });
  const start = () =>
    void step(async () => {
      if (!after || (await dispatch(after))) await load();
    });
  // Before the first drawing is seen, so that it never says that something failed.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useLayoutEffect(start, []);
  return { page, setPage, busy, step, load, goTo, start };
}
export type QuestionView = ReturnType<typeof useQuestion>;
