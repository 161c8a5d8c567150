import { type ReactNode, useState } from "react";
import { Platform, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { TabBar, TabView } from "react-native-tab-view";
import { useReducedMotion } from "../../platform/views/Moving";
import Colors from "../Colors";
import { Icon, type IconName } from "../icons/Icon";
import { inkOf, useProjectColour } from "../projectColour";
import { space } from "../spacing";
import { typography } from "../typography";

export interface Tab<Key extends string> {
  key: Key;
  title: string;
  icon?: IconName<"materialCommunity">;
  /** For screen readers, instead of the title. */
  label?: string;
  page: ReactNode;
}

interface TabsProps<Key extends string> {
  tabs: Tab<Key>[];
  /** Makes the component controlled. By default it keeps the open tab itself, starting with the first. */
  open?: Key;
  /** Also called when the open tab is pressed. */
  onOpen?: (tab: Key) => void;
}

/** Tabs that fill their parent. Pages stay mounted and keep their state. There is no swipe gesture. */
export function Tabs<Key extends string>({ tabs, open, onOpen }: TabsProps<Key>) {
  const { width } = useWindowDimensions();
  const [pressed, setPressed] = useState(tabs[0]?.key);
  const color = inkOf(useProjectColour());
  const shown = tabs.findIndex(({ key }) => key === (open ?? pressed));
  return (
    <TabView
      navigationState={{ index: Math.max(0, shown), routes: tabs }}
      onIndexChange={(place) => setPressed(tabs[place]?.key)}
      renderScene={({ route }) => tabs.find(({ key }) => key === route.key)?.page}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          onTabPress={({ route }) => onOpen?.(route.key as Key)}
          activeColor={color}
          inactiveColor={Colors.SUBTITLE_TEXT}
          indicatorStyle={{ backgroundColor: color, height: 3 }}
          style={styles.bar}
        />
      )}
      commonOptions={{
        label: ({ route, color: ink }) => (
          <View style={styles.label}>
            {route.icon && <Icon set="materialCommunity" name={route.icon} size={18} color={ink} />}
            <Text style={[typography.strong, styles.title, { color: ink }]} maxFontSizeMultiplier={1.3}>
              {route.title.trim()}
            </Text>
          </View>
        ),
      }}
      options={Object.fromEntries(
        tabs.map(({ key, title, label }) => [key, { accessibilityLabel: label ?? title }]),
      )}
      initialLayout={{ width }}
      swipeEnabled={false}
      animationEnabled={!useReducedMotion()}
      style={still}
    />
  );
}

// Browsers scroll even `overflow: hidden` when an element inside gets the focus.
const still = Platform.OS === "web" && ({ overflow: "clip" } as object);

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.WHITE, boxShadow: `0 1px 0 ${Colors.CHANNEL_SEPARATOR_COLOR}` },
  label: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xs },
  title: { flexShrink: 1, textAlign: "center" },
});
