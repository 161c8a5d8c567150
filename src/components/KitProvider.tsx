import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { KeyboardProvider } from "react-native-keyboard-controller";
import { useFaces } from "../platform/fonts";
import { ActionSheets } from "./dialogs/ActionSheets";
import { Toasts } from "./dialogs/Toasts";

/** What the kit needs once around the whole app: gestures, the keyboard's height, faces, choices and toasts. */
export function KitProvider({ children }: { children: ReactNode }) {
  useFaces();
  return (
    <GestureHandlerRootView style={styles.whole}>
      <KeyboardProvider>
        {children}
        <ActionSheets />
        <Toasts />
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
