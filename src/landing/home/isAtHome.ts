import { navigationRef } from "../../core/navigation";

/** Home is loaded while the user is elsewhere, too: then it must not pull anybody back, nor say anything. */
export const isAtHome = () => ["LandingPage", "Dashboard"].includes(navigationRef.currentRoute()?.name ?? "");
