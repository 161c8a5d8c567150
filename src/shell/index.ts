// The frame around every screen: start-up, navigation, drawer and links.
export { AppNavigator } from "./AppNavigator";
export { type Opening, startAhead, throughStartUp } from "./startUp/startUp";
