import { navigationRef } from "../../core/navigation";

/** Home also loads in the background. It must not navigate or show messages while the user is on another screen. */
export const isAtHome = () => ["LandingPage", "Dashboard"].includes(navigationRef.currentRoute()?.name ?? "");
