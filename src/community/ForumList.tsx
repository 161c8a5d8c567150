import { type ComponentProps, useCallback } from "react";
import { PagedList } from "../components";
import { useAppDispatch } from "../core/state";
import { reloadProject } from "../messaging/data";
import { CommunityStyles } from "./CommunityStyles";
import { getAllTopics } from "./topics";

/** Cards of the forum. Pulling them down also learns what has changed in the project, the user's rights included. */
export function ForumList<Row>({ list, ...rest }: ComponentProps<typeof PagedList<Row>>) {
  const dispatch = useAppDispatch();
  const { reload } = list;
  const reloadAll = useCallback(async () => {
    await dispatch(reloadProject());
    await reload();
    dispatch(getAllTopics.open());
  }, [dispatch, reload]);
  return (
    <PagedList
      list={list}
      onReload={reloadAll}
      style={CommunityStyles.ground}
      contentContainerStyle={CommunityStyles.cards}
      {...rest}
    />
  );
}
