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
  /** Where it stands at first, by its distance from two edges of the page, and how it looks. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Floats over a page, of which it is the last child. It can be dragged, never off the page, and pressed as usual. */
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

/** With a mouse, a browser would select words or drag a picture instead. */
function leaveMouse(thing: unknown) {
  (thing as HTMLElement | null)?.addEventListener("mousedown", (event) => event.preventDefault());
}

const dragFrom = 6;
const margin = space.xs;
const nowhere: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

function createDragging(onMoving: (moving: boolean) => void) {
  const place = new Animated.ValueXY();
  // How far the user has moved it. A page that shrinks for the keyboard pushes it aside only as long as it has to.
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
  // Browsers take the end of a drag for a press on whatever lies under the pointer.
  untouchable: { pointerEvents: Platform.OS === "web" ? "none" : "auto" },
});
