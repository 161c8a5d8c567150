import { type ComponentRef, useEffect, useRef } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { KeyboardAwareScrollView } from "../../platform/views/keyboard";
import Colors from "../Colors";
import { widestPhone } from "../columnWidth";
import { IsOnItsWay } from "../fields/TextInput";
import { Frame, type ShellProps } from "./Frame";
import { PullToRefresh } from "./PullToRefresh";

interface FormProps extends ShellProps {
  /** What stands in it is being sent. */
  fetching?: boolean;
  /** What pulling the form down loads. */
  onReload?: () => Promise<unknown>;
}

/** Frames a form: the field being filled in stays above the keyboard. */
export function Form({ fetching = false, onReload, children, ...rest }: FormProps) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  const isLong = !!onReload;
  useEffect(() => {
    // In a long form the user is in the middle of something.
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
  // On a tablet no wider than on a phone: fields, buttons and headings share their edges.
  column: { flexGrow: 1, alignSelf: "center", width: "100%", maxWidth: widestPhone },
});
