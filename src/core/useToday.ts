import { useEffect, useState } from "react";
import { watchAppState } from "../platform/appState";

const today = () => new Date().toDateString();

/** Changes when the app returns to the foreground on another day, so that texts such as "today" don't go stale. */
export function useToday(): string {
  const [day, setDay] = useState(today);
  useEffect(() => watchAppState((inForeground) => inForeground && setDay(today())), []);
  return day;
}
