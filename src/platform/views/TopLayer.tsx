import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

interface TopLayerProps {
  /** Blocks touches on everything underneath. */
  modal?: boolean;
  children: ReactNode;
}

/**
 * Renders above everything, open modals included. Android has no such layer, but shows the last opened modal on top.
 */
export const TopLayer = ({ modal = false, children }: TopLayerProps) =>
  Platform.OS === "ios" ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={modal}>
      <View style={StyleSheet.absoluteFill} pointerEvents={modal ? "auto" : "none"}>
        {children}
      </View>
    </FullWindowOverlay>
  ) : (
    children
  );
