import { registerRootComponent } from "expo";
import { AppRegistry } from "react-native";
import { App } from "./src/App";

AppRegistry.registerComponent("Tavora Mentoring", () => App);
AppRegistry.registerComponent("TavoraCommunities", () => App);
registerRootComponent(App);
