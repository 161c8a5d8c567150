import type { ComponentProps, ReactNode } from "react";
import { PagedList } from "../components";
import { useAppDispatch } from "../core/state";
import { reloadProject } from "../messaging/data";
import { CommunityStyles } from "./CommunityStyles";
import { getAllTopics } from "./topics";

interface ForumListProps<Row> extends ComponentProps<typeof PagedList<Row>> {
  /** Called after pull-to-refresh. */
  onReloaded?: () => void;
  /** A floating button. Hidden after a failure, which has its own retry button. */
  action?: ReactNode;
}

/** A list of cards. Pull-to-refresh also reloads the project, as the user's rights may have changed. */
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
