import type { Ref } from "react";
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
} from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { fontSize, radius, space } from "../spacing";
import type { Field } from "./field";

export interface AuthTextInputProps extends Omit<TextInputProps, "style"> {
  inputRef?: Ref<Field>;
  textStyle?: StyleProp<TextStyle>;
}

/** A line of text on the screens before the app itself: always in their look. */
export function AuthTextInput({ inputRef, textStyle, ...rest }: AuthTextInputProps) {
  const { height } = useWindowDimensions();
  const width = useColumnWidth(0.8);
  // A phone that is told what belongs here (a name, an address, a code) must not put other words in its place.
  const takesProse = !rest.autoComplete;
  return (
    <TextInput
      aria-label={rest.placeholder}
      {...rest}
      ref={inputRef}
      placeholderTextColor={Colors.PLACEHOLDER}
      style={[styles.field, { width, marginBottom: height * 0.03 }, textStyle]}
      autoCapitalize="none"
      spellCheck={takesProse}
      autoCorrect={takesProse}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    ...fontMaker("regular"),
    minHeight: 50,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: "#eaeaea",
    borderRadius: radius.s,
    backgroundColor: "#fafafa",
    color: Colors.BLACK,
    fontSize: fontSize.s,
  },
});
