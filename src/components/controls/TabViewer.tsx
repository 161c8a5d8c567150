import { type ReactNode, useState } from "react";
import { useWindowDimensions } from "react-native";
import { TabBar, TabView } from "react-native-tab-view";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { inkOf, useProjectColour } from "../projectColour";

interface TabViewerProps {
  title1: string;
  title2: string;
  page1: ReactNode;
  page2: ReactNode;
}

/** Two pages behind two tabs; only a tap on a tab changes the page. */
export function TabViewer({ title1, title2, page1, page2 }: TabViewerProps) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const color = inkOf(useProjectColour());
  const routes = [
    { key: "first", title: title1 },
    { key: "second", title: title2 },
  ];
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => (route.key === "first" ? page1 : page2)}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          activeColor={color}
          inactiveColor={Colors.SUBTITLE_TEXT}
          indicatorStyle={{ backgroundColor: color }}
          style={{ backgroundColor: Colors.WHITE }}
        />
      )}
      commonOptions={{ labelStyle: fontMaker("semibold") }}
      initialLayout={{ width }}
      swipeEnabled={false}
    />
  );
}
