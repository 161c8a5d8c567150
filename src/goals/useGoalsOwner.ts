import { useParams } from "../core/navigation";
import { projectUserId } from "../core/project";
import { useAppSelector } from "../core/state";
import type { Mentee } from "./records";

export interface GoalsParams {
  /** The member whose goals are shown. */
  project_user_id: string | number;
  /** Set when a mentor views a mentee's goals. */
  menteeData: Partial<Mentee>;
}

/** Whose goals the screen shows. By default the user's own. */
export function useGoalsOwner() {
  const own = useAppSelector(projectUserId);
  const { project_user_id, menteeData: mentee } = useParams<"PersonalGoals">();
  return { id: String(project_user_id ?? own ?? ""), mentee };
}
