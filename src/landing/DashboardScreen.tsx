import { isMentor } from "../core/project";
import { useAppSelector } from "../core/state";
import { Dashboard } from "./dashboard/Dashboard";
import { useFarewell } from "./home/useFarewell";
import { MentorDashboard } from "./mentor/MentorDashboard";

/** Opened from the menu. Shows the dashboard for the user's role. */
export function DashboardScreen() {
  useFarewell();
  return useAppSelector(isMentor) ? <MentorDashboard /> : <Dashboard />;
}
