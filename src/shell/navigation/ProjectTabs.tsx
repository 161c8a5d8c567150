import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import { typography, useProjectColour } from "../../components";
import Colors from "../../components/Colors";
import { Strings, useLanguage } from "../../core/texts";
import { handler } from "../headers/header";
import { onItsWay } from "./route";

const Tabs = createMaterialTopTabNavigator();

/** A press on a tab loads its first page again, with the function that the tab's screen has handed over. */
const reload = (name: string) => ({
  listeners: ({ route }: { route: { params?: object } }) => ({
    tabPress: () => handler((route.params as Record<string, unknown> | undefined)?.[name], 1)?.(),
  }),
});

/** The projects from which the user chooses another one. */
export function ProjectTabs() {
  useLanguage();
  const colour = useProjectColour(Colors.BLACK);
  const { ACTIVE, ARCHIVED } = Strings.HEADER_TEXTS;
  return (
    <Tabs.Navigator
      screenOptions={{
        lazy: false,
        swipeEnabled: false,
        animationEnabled: false,
        tabBarActiveTintColor: colour,
        tabBarInactiveTintColor: Colors.SEPARATOR_COLOR,
        tabBarIndicatorStyle: { backgroundColor: colour },
        tabBarStyle: { backgroundColor: Colors.WHITE },
        tabBarLabelStyle: [typography.strong, { textTransform: "none" }],
      }}
    >
      <Tabs.Screen
        name="ActiveScreen"
        getComponent={onItsWay}
        options={{ title: ACTIVE }}
        {...reload("fetchActiveProjects")}
      />
      <Tabs.Screen
        name="ArchivedScreen"
        getComponent={onItsWay}
        options={{ title: ARCHIVED }}
        {...reload("fetchArchivedProjects")}
      />
    </Tabs.Navigator>
  );
}
