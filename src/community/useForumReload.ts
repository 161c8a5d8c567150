import { useAppDispatch } from "../core/state";
import { reloadProject } from "../messaging/data";
import { getAllTopics } from "./topics";

/** What pulling a list of the forum down loads: the project, which may have changed the user's rights, and the list. */
export function useForumReload(reload: () => Promise<unknown>) {
  const dispatch = useAppDispatch();
  return async () => {
    await dispatch(reloadProject());
    await reload();
    dispatch(getAllTopics.open());
  };
}
