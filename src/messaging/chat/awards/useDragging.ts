/*
 * Turns touch gestures into an animated offset from the thing's laid-out place. The two `onLayout`
 * handlers supply the measurements that limit the offset, and `rest` holds where the last drag
 * ended. Moves only show an offset; release or termination stores it as the start of the next
 * drag.
 */
import { useState } from "react";
import { Animated, type LayoutChangeEvent, type LayoutRectangle, PanResponder } from "react-native";

const dragFrom = 6;
const nowhere: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** Lets the user move a thing that stands at the top right of a room; it never leaves the room. */
export function useDragging() {
  // The initialiser runs once per mounted component, so offset and measurements survive
  // re-renders.
  const [dragging] = useState(createDragging);
  return dragging;
}

function createDragging() {
  const place = new Animated.ValueXY();
  let rest = { x: 0, y: 0 };
  let [room, thing] = [nowhere, nowhere];
  let isDragged = false;

  // The thing's top gap serves as margin on the other sides. With a room 600 high and a thing at x
  // 300, y 10, height 50, x stays in -290..0 and y in 0..530. Before any layout both ranges are
  // just 0.
  const within = (x: number, y: number) => {
    const margin = thing.y;
    const [lowestX, highestY] = [margin - thing.x, room.height - thing.height - 2 * margin];
    return { x: Math.min(0, Math.max(x, lowestX)), y: Math.max(0, Math.min(y, highestY)) };
  };
  const moved = (dx: number, dy: number) => within(rest.x + dx, rest.y + dy);
  const settle = (dx = 0, dy = 0) => {
    rest = moved(dx, dy);
    place.setValue(rest);
  };
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      isDragged = false;
      // Declining here leaves a plain tap to the thing's own children; the start is used only to
      // reset the flag.
      return false;
    },
    // A shift of (3, 4) has length 5 and stays a press; (6, 8) has length 10 and becomes a drag.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > dragFrom,
    onPanResponderGrant: () => {
      isDragged = true;
    },
    onPanResponderMove: (_, { dx, dy }) => place.setValue(moved(dx, dy)),
    onPanResponderRelease: (_, { dx, dy }) => settle(dx, dy),
    onPanResponderTerminate: (_, { dx, dy }) => settle(dx, dy),
  });
  return {
    roomProps: {
      // It shrinks when the keyboard opens.
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        room = nativeEvent.layout;
        settle();
      },
    },
    thingProps: {
      ...panHandlers,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        thing = nativeEvent.layout;
      },
    },
    transform: place.getTranslateTransform(),
    /** Browsers take the end of a drag for a press. */
    unlessDragged: (press: () => void) => () => {
      if (!isDragged) press();
    },
  };
}
