/*
 * Shows a round button that either runs one action or toggles a small menu above itself. The
 * menu's state is local: the main button flips `open`, and choosing an item closes it again. The
 * whole corner disappears while the keyboard is shown.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useKeptClear } from "../dialogs/keptClear";
import { useKeyboardShown } from "../fields/useKeyboardShown";
import { Icon, type IconName } from "../icons/Icon";
import { inkOn, useProjectColour } from "../projectColour";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { Touchable } from "./Touchable";

interface FloatingActionButtonProps {
  label: string;
  /**
   * If given, even as an empty list, `onPress` is ignored and the button toggles the menu. Labels
   * serve as React keys, so they must differ from one another.
   */
  onPress?: () => void;
  /** Opens a menu with several actions instead of running one. */
  items?: { label: string; icon: IconName; color: string; onPress: () => void }[];
}

/** Floating button in the lower right corner of a list. */
export function FloatingActionButton({ label, onPress, items }: FloatingActionButtonProps) {
  const backgroundColor = useProjectColour();
  const [open, setOpen] = useState(false);
  // This and the other hooks must stay above the early return, since React needs the same hooks in
  // the same order on every render. `open` survives while the button is hidden, so an open menu is
  // back once the keyboard closes.
  const kept = useKeptClear();
  const [isCovered, setCovered] = useState(false);
  useKeyboardShown(setCovered);
  // Hidden while the keyboard is open, which leaves too little of the list.
  if (isCovered) return null;
  // `box-none` keeps the list reachable in the gaps between the items.
  return (
    <View style={styles.corner} pointerEvents="box-none">
      {open &&
        items?.map((item) => (
          <Touchable
            key={item.label}
            aria-label={item.label}
            onPress={() => {
              // Closes the menu first, so that it doesn't stay open if the action throws.
              setOpen(false);
              item.onPress();
            }}
            style={styles.item}
          >
            <Text style={[typography.small, styles.itemLabel]}>{item.label}</Text>
            <View style={[styles.disc, { backgroundColor: item.color }]}>
              <Icon name={item.icon} size={20} color={inkOn(item.color)} />
            </View>
          </Touchable>
        ))}
      <Touchable
        ref={kept}
        aria-label={label}
        aria-expanded={items ? open : undefined}
        onPress={items ? () => setOpen(!open) : onPress}
        style={[styles.button, { backgroundColor }]}
      >
        <Icon name={open ? "close" : "add"} size={32} color={inkOn(backgroundColor)} />
      </Touchable>
    </View>
  );
}

const round = (size: number) => ({
  width: size,
  height: size,
  borderRadius: radius.pill,
  alignItems: "center" as const,
  justifyContent: "center" as const,
  boxShadow: "0 4px 12px rgba(0, 0, 0, 0.25)",
});

/**
 * The margin of 6 centres the smaller discs above the button: (56 - 44) / 2 = 6, as both are
 * aligned to the right edge.
 */
const styles = StyleSheet.create({
  corner: { position: "absolute", right: space.m, bottom: space.m, alignItems: "flex-end", gap: space.s },
  button: round(56),
  item: { flexDirection: "row", alignItems: "center", gap: space.s },
  disc: { ...round(44), marginRight: 6 },
  itemLabel: {
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.s,
    backgroundColor: "#fff",
    overflow: "hidden",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.2)",
  },
});
