/*
 * Replaces the phone library's keyboard components with plain ones that do nothing about the
 * keyboard.
 */
import type { ComponentProps, ReactNode } from "react";
import { ScrollView, View } from "react-native";
import type * as phone from "react-native-keyboard-controller";

// Browsers scroll the focused field above the keyboard by themselves.

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

/**
 * `bottomOffset` is taken out, as `ScrollView` has no such prop.
 */
export const KeyboardAwareScrollView = ({
  bottomOffset,
  ...rest
}: ComponentProps<typeof ScrollView> & { bottomOffset?: number }) => <ScrollView {...rest} />;

/**
 * Both props are meant for the phone library, so `View` doesn't get them.
 */
export const KeyboardAvoidingView = ({
  behavior,
  automaticOffset,
  ...rest
}: phone.KeyboardAvoidingViewProps) => <View {...rest} />;
