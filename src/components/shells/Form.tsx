import { type ComponentRef, useEffect, useRef } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { KeyboardAwareScrollView } from "../../platform/views/keyboard";
import Colors from "../Colors";
import { widestPhone } from "../columnWidth";
import { IsOnItsWay } from "../fields/TextInput";
import { Frame, type ShellProps } from "./Frame";
import { PullToRefresh } from "./PullToRefresh";

interface FormProps extends ShellProps {
  /** The form is being sent: disables its fields. */
  fetching?: boolean;
  /** For pull to refresh. */
  onReload?: () => Promise<unknown>;
}

/** Layout of a form. Keeps the focused field above the keyboard. */
export function Form({ fetching = false, onReload, children, ...rest }: FormProps) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const isLong = !!onReload;
  useEffect(() => {
    // Keep the scroll position in long forms.
    if (isLong) return;
    const listener = Keyboard.addListener("keyboardDidHide", () => scroll.current?.scrollTo({ y: 0 }));
    return () => listener.remove();
  }, [isLong]);
  return (
    <Frame ground={Colors.WHITE} busy={fetching} {...rest}>
      <KeyboardAwareScrollView
        ref={scroll}
        bounces={!!onReload}
        refreshControl={onReload && <PullToRefresh onReload={onReload} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        bottomOffset={24}
      >
        <View style={styles.column}>
          <IsOnItsWay value={fetching}>{children}</IsOnItsWay>
        </View>
      </KeyboardAwareScrollView>
    </Frame>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // On tablets no wider than on a phone.
  column: { flexGrow: 1, alignSelf: "center", width: "100%", maxWidth: widestPhone },
});
