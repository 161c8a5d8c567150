import { type ComponentRef, useEffect, useRef } from "react";
import { Keyboard, StyleSheet } from "react-native";
import { KeyboardAwareScrollView } from "../../platform/keyboard";
import Colors from "../Colors";
import { Frame, type ShellProps } from "./Frame";

/** Frames a form: the field being filled in stays above the keyboard. */
export function Form({ fetching = false, children, ...rest }: ShellProps & { fetching?: boolean }) {
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  useEffect(() => {
    const listener = Keyboard.addListener("keyboardDidHide", () => scroll.current?.scrollTo({ y: 0 }));
    return () => listener.remove();
  }, []);
  return (
    <Frame ground={Colors.WHITE} busy={fetching} {...rest}>
      <KeyboardAwareScrollView
        ref={scroll}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        bottomOffset={24}
      >
        {children}
      </KeyboardAwareScrollView>
    </Frame>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
