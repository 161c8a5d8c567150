/*
 * Renders three blank rows, each as high as a touch target, inside a safe area. They have no press
 * handler. Props are spread last, so a passed `style` replaces the default one.
 */
import { Pressable } from "react-native";
import { SafeAreaView, type SafeAreaViewProps } from "react-native-safe-area-context";
import CommonStyles from "../CommonStyles";
import { touchSize } from "../spacing";

/**
 * Used only as React keys; the number of entries sets the number of rows.
 */
const rows = ["first", "second", "third"];

/** Empty placeholder for an attachments panel. */
export const FileAttachement = (props: SafeAreaViewProps) => (
  <SafeAreaView style={CommonStyles.safeAreaView} {...props}>
    {rows.map((row) => (
      <Pressable key={row} style={{ height: touchSize }} accessible={false} />
    ))}
  </SafeAreaView>
);
