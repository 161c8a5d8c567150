import { useEffect, useState } from "react";
import { watchAppState } from "../platform/appState";

const today = () => new Date().toDateString();

/** Another text on another day. Phones keep apps for days, and what was written "today" then no longer was. */
export function useToday(): string {
  const [day, setDay] = useState(today);
  useEffect(() => watchAppState((inForeground) => inForeground && setDay(today())), []);
  return day;
}
