import { type ReactNode, useState } from "react";
import {
  Animated,
  type LayoutChangeEvent,
  type LayoutRectangle,
  PanResponder,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { space } from "../spacing";

interface DraggableProps {
  /** Initial position, as the distance from two edges of the page, and appearance. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A floating element that can be dragged within the page. Must be the page's last child. */
export function Draggable({ style, children }: DraggableProps) {
  const [isMoving, setMoving] = useState(false);
  const [{ roomProps, thingProps, transform }] = useState(() => createDragging(setMoving));
  return (
    <View {...roomProps} style={styles.room}>
      <Animated.View
        {...thingProps}
        ref={Platform.OS === "web" ? leaveMouse : undefined}
        style={[styles.thing, style, isMoving && styles.untouchable, { transform }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

/** In browsers, a mouse drag would select text or drag an image. */
function leaveMouse(thing: unknown) {
  (thing as HTMLElement | null)?.addEventListener("mousedown", (event) => event.preventDefault());
}

const dragFrom = 6;
const margin = space.xs;
const nowhere: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

function createDragging(onMoving: (moving: boolean) => void) {
  const place = new Animated.ValueXY();
  // The position chosen by the user. When the keyboard shrinks the page, the element moves only temporarily.
  let wanted = { x: 0, y: 0 };
  let [room, thing] = [nowhere, nowhere];

  const inside = (wish: number, start: number, size: number, whole: number) =>
    Math.max(margin - start, Math.min(wish, whole - size - margin - start));
  const within = ({ x, y }: typeof wanted) => ({
    x: inside(x, thing.x, thing.width, room.width),
    y: inside(y, thing.y, thing.height, room.height),
  });
  const settle = () => {
    if (room.width && thing.width) place.setValue(within(wanted));
  };
  const moved = (dx: number, dy: number) => {
    const from = within(wanted);
    return within({ x: from.x + dx, y: from.y + dy });
  };
  const drop = (dx: number, dy: number) => {
    wanted = moved(dx, dy);
    settle();
    onMoving(false);
  };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > dragFrom,
    onPanResponderGrant: () => onMoving(true),
    onPanResponderMove: (_, { dx, dy }) => place.setValue(moved(dx, dy)),
    onPanResponderRelease: (_, { dx, dy }) => drop(dx, dy),
    onPanResponderTerminate: (_, { dx, dy }) => drop(dx, dy),
  });
  return {
    roomProps: {
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        room = nativeEvent.layout;
        settle();
      },
    },
    thingProps: {
      ...panHandlers,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        thing = nativeEvent.layout;
        settle();
      },
    },
    transform: place.getTranslateTransform(),
  };
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  thing: { position: "absolute" },
  // Browsers fire a click at the end of a drag.
  untouchable: { pointerEvents: Platform.OS === "web" ? "none" : "auto" },
});
