import { isMentor } from "../core/project";
import { useAppSelector } from "../core/state";
import { Dashboard } from "./dashboard/Dashboard";
import { useFarewell } from "./home/useFarewell";
import { MentorDashboard } from "./mentor/MentorDashboard";

/** The dashboard in the menu, whichever the user has. */
export function DashboardScreen() {
  useFarewell();
  return useAppSelector(isMentor) ? <MentorDashboard /> : <Dashboard />;
}
