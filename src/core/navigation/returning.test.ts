import {
  CommonActions,
  DrawerRouter,
  type NavigationAction,
  type NavigationState,
  type Router,
  StackRouter,
} from "@react-navigation/native";
import { expect, test } from "vitest";
import { returning } from "./navigationRef";

const routeNames = ["Home", "Profile", "Help"];
const surroundings = { routeNames, routeParamList: {}, routeGetIdList: {} };

test.each([
  ["the stack", StackRouter({}) as Router<NavigationState, NavigationAction>],
  ["the drawer", DrawerRouter({}) as unknown as Router<NavigationState, NavigationAction>],
])("in %s a screen that is opened again keeps its buttons and earlier parameters", (_, original) => {
  const router = { ...original, ...returning(original) };
  const after = (state: NavigationState, step: NavigationAction) =>
    router.getStateForAction(state, step, surroundings) as NavigationState;
  const shown = ({ routes, index }: NavigationState) => routes[index];
  const save = () => undefined;

  const start: NavigationState = router.getInitialState(surroundings);
  const opened = after(start, CommonActions.navigate("Profile", { tab: 1, from: "menu" }));
  const published = after(opened, {
    ...CommonActions.setParams({ save }),
    source: shown(opened)?.key,
  });
  const elsewhere = after(published, CommonActions.navigate("Home"));
  const back = after(published, CommonActions.navigate("Profile", { tab: 2 }));
  expect(shown(back)?.params).toEqual({ tab: 2, from: "menu", save });
  expect(shown(after(published, CommonActions.navigate("Profile")))).toEqual(shown(published));
  expect(shown(elsewhere)?.name).toBe("Home");
  expect(after(elsewhere, CommonActions.navigate("Home")).routes).toHaveLength(elsewhere.routes.length);
});
