import { memo, type ReactNode } from "react";
import { Platform, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Guard, Icon, space, Touchable, touchSize, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { setSideMenuItems } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { back } from "./controls";
import type { Control, Header, HeaderBuilder, HeaderNavigation, HeaderParams } from "./header";
import { UnreadBadge, useUnread } from "./UnreadBadge";

interface ScreenHeaderProps {
  build: HeaderBuilder;
  params: object | undefined;
  navigation: HeaderNavigation;
}

/** Renders the header of any route. Updates with the route's parameters, the project's colour and the language. */
export const ScreenHeader = memo((props: ScreenHeaderProps) => (
  <Guard instead={() => <DrawnHeader {...props} build={plain} />}>
    <DrawnHeader {...props} />
  </Guard>
));
const plain = () => ({ title: "", left: [back()] });

function DrawnHeader({ build, params, navigation }: ScreenHeaderProps) {
  useLanguage();
  const { top, left: leftEdge, right: rightEdge } = useSafeAreaInsets();
  const header = build((params ?? {}) as HeaderParams);
  const colour = useHeaderColour(header);
  const { title, left, right = [], bar } = header;

  if (bar) {
    const height = Platform.OS === "ios" ? Math.max(bar, top) : bar + top;
    return <View style={{ height, backgroundColor: colour }} />;
  }
  const edges = {
    minHeight: 56 + top,
    paddingTop: top,
    paddingLeft: leftEdge + space.xs,
    paddingRight: rightEdge + space.xs,
  };
  const room = Math.max(left.length, right.length) * touchSize;
  return (
    <View style={[styles.header, edges, { backgroundColor: colour }]}>
      <Side controls={left} room={room} navigation={navigation} />
      <Text
        role="heading"
        style={[typography.heading, styles.title]}
        numberOfLines={2}
        maxFontSizeMultiplier={1.5}
      >
        {title}
      </Text>
      <Side controls={right} room={room} navigation={navigation} atEnd />
    </View>
  );
}

/** The project's colour; the fallback is used until a project is loaded. */
const useHeaderColour = ({ colour, colourless = Colors.BLACK }: Header) =>
  useAppSelector((state) => {
    if (colour) return colour;
    const project = setSideMenuItems(state);
    return project ? project.sideMenuColor || colourless : Colors.LOGO;
  });

function Side({ controls, room, navigation, atEnd }: SideProps) {
  const minWidth = controls.length * touchSize;
  return (
    <View
      style={[
        styles.side,
        atEnd && styles.end,
        minWidth < room && styles.yielding,
        { flexBasis: room, minWidth },
      ]}
    >
      {controls.map((control) => {
        if (!control.glyph && !control.picture) return <View key={control.label} style={styles.free} />;
        const press = () => control.press?.(navigation);
        return control.unread === undefined ? (
          <Pressed key={control.label} {...control} press={press} />
        ) : (
          <Bell key={control.label} {...control} press={press} known={control.unread} />
        );
      })}
    </View>
  );
}
interface SideProps {
  controls: Control[];
  /** The width that the fuller side needs. */
  room: number;
  navigation: HeaderNavigation;
  atEnd?: boolean;
}

function Pressed({ label, press, children, ...face }: Control & { press: () => void; children?: ReactNode }) {
  return (
    <Touchable aria-label={label} onPress={press} style={styles.control}>
      <Face label={label} {...face} />
      {children}
    </Touchable>
  );
}

function Bell({ known, label, ...control }: Control & { press: () => void; known: number }) {
  const count = useUnread(known);
  const spoken =
    count > 0 ? `${label}, ${Strings.formatString(Strings.APP_NOTICES.SPOKEN.UNREAD, { count })}` : label;
  return (
    <Pressed label={spoken} {...control}>
      <UnreadBadge count={count} />
    </Pressed>
  );
}

function Face({ picture, glyph, glyphBeside, size = 25 }: Control) {
  if (picture) return <Picture of={Images[picture] as number} style={{ width: size, height: size }} />;
  return [glyph, glyphBeside].map(
    (name) =>
      name && (
        <Icon set="awesome" key={name} name={name} size={size} color={Colors.HEADER_LEFT_BACK_BUTTON} />
      ),
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center" },
  // Both sides grow from the same width, so that the title is centred if there is room.
  side: { flexGrow: 1, flexDirection: "row" },
  // The emptier side gives way before the title wraps. Only that one: phones can't shrink two sides to their limits.
  yielding: { flexShrink: 10_000 },
  end: { justifyContent: "flex-end" },
  free: { width: touchSize },
  control: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xs },
  title: { flexShrink: 1, color: Colors.WHITE, textAlign: "center", marginHorizontal: space.s },
});
