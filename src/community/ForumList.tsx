import type { ComponentProps } from "react";
import { PagedList } from "../components";
import { useAppDispatch } from "../core/state";
import { reloadProject } from "../messaging/data";
import { CommunityStyles } from "./CommunityStyles";
import { getAllTopics } from "./topics";

interface ForumListProps<Row> extends ComponentProps<typeof PagedList<Row>> {
  /** The user has pulled the list down and sees the newest. */
  onReloaded?: () => void;
}

/** Cards of the forum. Pulling them down also learns what has changed in the project, the user's rights included. */
export function ForumList<Row>({ list, onReloaded, ...rest }: ForumListProps<Row>) {
  const dispatch = useAppDispatch();
  async function reloadAll() {
    await dispatch(reloadProject(list.reload));
    dispatch(getAllTopics.open());
    onReloaded?.();
  }
  return <PagedList list={list} onReload={reloadAll} style={CommunityStyles.ground} {...rest} />;
}
