// The app's frame: start-up, navigation, drawer and deep links.
export { AppNavigator } from "./AppNavigator";
export { type Opening, startAhead, throughStartUp } from "./startUp/startUp";
