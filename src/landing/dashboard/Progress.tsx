/*
 * Shows the goals, the chat button, the check-ins and the badge card, and reports to the server
 * what the mentee has seen. The card opens after a load that brings a new badge, or when a week is
 * chosen in `WeekSection`.
 */
import { type ReactNode, useEffect, useState } from "react";
import { EarnedBadgeCard } from "../../achievements";
import { Later } from "../../components";
import type { Resource } from "../../core/http";
import { navigationRef } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import type { DashboardDetails } from "../records";
import { DaySection, WeekSection } from "./CheckIns";
import { updateBadgeShowFlag, updateDashboardTaskIndicator } from "./dashboardDetails";
import { TaskCards } from "./TaskCards";

interface ProgressProps {
  record: Resource<DashboardDetails>;
  /** A reload is running. */
  isLoading: boolean;
  children: ReactNode;
}

/** A mentee's progress. `children` appear below the goals. */
export function Progress({ record, isLoading, children }: ProgressProps) {
  const dispatch = useAppDispatch();
  const { id = "", attributes: details = {} } = record;
  // Undefined means that no badge card is open. 0 is a valid value.
  const [week, setWeek] = useState<number>();
  // Shown after each load until the server has recorded that the badge was seen.
  useEffect(() => {
    // Waits for the end of a reload, as the flag of the old record may be out of date.
    if (!isLoading && record.attributes?.show_badge) setWeek(record.attributes.current_week ?? 0);
  }, [record, isLoading]);
  const closeBadge = () => {
    // Closes at once, without waiting for the server. A card opened from the list of weeks sends
    // nothing unless a new badge is pending.
    setWeek(undefined);
    if (details.show_badge) dispatch(updateBadgeShowFlag(id));
  };
  const openGoals = (route: "PersonalGoals" | "ProgrammeGoals") => {
    // Either kind of goal clears the indicator.
    navigationRef.navigate(route, { project_user_id: details.project_user_id });
    if (details.show_goal_unlocked) dispatch(updateDashboardTaskIndicator(id));
  };
  return (
    <>
      <TaskCards details={details} onOpen={openGoals} />
      {children}
      <Later>
        {() => (
          <>
            <DaySection details={details} />
            <WeekSection details={details} onOpenWeek={setWeek} />
            <EarnedBadgeCard badgeCount={week} onClose={closeBadge} />
          </>
        )}
      </Later>
    </>
  );
}
