import { useState } from "react";
import { NoRows } from "../../components";
import { useList } from "../../core/lists";
import { projectUserId } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { getDashboardDetails } from "../../landing/data";
import { EarnedBadgeCard } from "./EarnedBadgeCard";
import { WeekStreak } from "./WeekStreak";

/** The signed-in mentee's weeks. Pressing an earned badge shows it again. */
export function WeeklyBadgesContainer() {
  const list = useList(getDashboardDetails, String(useAppSelector(projectUserId)));
  const [week, setWeek] = useState<number>();
  const weeks = list.rows[0]?.attributes;
  if (!weeks) return <NoRows list={list} />;
  return (
    <>
      <WeekStreak weeks={weeks} onOpenWeek={setWeek} />
      <EarnedBadgeCard badgeCount={week} onClose={() => setWeek(undefined)} />
    </>
  );
}
