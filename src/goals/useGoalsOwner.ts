import { useParams } from "../core/navigation";
import { projectUserId } from "../core/project";
import { useAppSelector } from "../core/state";
import type { Mentee } from "./records";

export interface GoalsParams {
  /** Whose goals are shown. */
  project_user_id: string | number;
  /** Given by a mentor who looks at one of their mentees. */
  menteeData: Partial<Mentee>;
}

/** Whose goals the screen was opened for: as a rule the user's own. */
export function useGoalsOwner() {
  const own = useAppSelector(projectUserId);
  const { project_user_id, menteeData: mentee } = useParams<"PersonalGoals">();
  return { id: String(project_user_id ?? own ?? ""), mentee };
}
