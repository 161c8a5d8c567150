import type { ComponentProps, ReactNode } from "react";
import { PagedList } from "../components";
import { useAppDispatch } from "../core/state";
import { reloadProject } from "../messaging/data";
import { CommunityStyles } from "./CommunityStyles";
import { getAllTopics } from "./topics";

interface ForumListProps<Row> extends ComponentProps<typeof PagedList<Row>> {
  /** The user has pulled the list down and sees the newest. */
  onReloaded?: () => void;
  /** Floats over the list, but not over a failure: that has its own button. */
  action?: ReactNode;
}

/** Cards of the forum. Pulling them down also learns what has changed in the project, the user's rights included. */
export function ForumList<Row>({ list, onReloaded, action, ...rest }: ForumListProps<Row>) {
  const dispatch = useAppDispatch();
  async function reloadAll() {
    await dispatch(reloadProject(list.reload));
    dispatch(getAllTopics.open());
    onReloaded?.();
  }
  const isMissing = list.rows.length === 0 && list.failure !== null;
  return (
    <>
      <PagedList list={list} onReload={reloadAll} style={CommunityStyles.ground} {...rest} />
      {!isMissing && action}
    </>
  );
}
