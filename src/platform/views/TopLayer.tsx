import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

interface TopLayerProps {
  /** Whether it takes the touches of everything underneath. */
  modal?: boolean;
  children: ReactNode;
}

/** Draws above everything, open modals included. Android has no such layer: there the last modal is on top. */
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
