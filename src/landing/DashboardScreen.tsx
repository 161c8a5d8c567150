import { isMentor } from "../core/project";
import { useAppSelector } from "../core/state";
import { Dashboard } from "./dashboard/Dashboard";
import { MentorDashboard } from "./mentor/MentorDashboard";

/** The dashboard in the menu, whichever the user has. */
export const DashboardScreen = () => (useAppSelector(isMentor) ? <MentorDashboard /> : <Dashboard />);
