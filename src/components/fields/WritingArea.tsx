import { StyleSheet, useWindowDimensions } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors from "../Colors";
import { fontSize } from "../spacing";
import { fieldFrame } from "./fieldFrame";
import { TextArea, type TextAreaProps } from "./TextArea";

/** Multi-line field in the style of the other fields. Its placeholder has enough contrast to be read. */
export const WritingArea = ({ style, ...rest }: TextAreaProps) => (
  <TextArea placeholderTextColor={Colors.PLACEHOLDER} {...rest} style={[styles.field, style]} />
);

/** The same for a single line. */
export const WritingLine = (props: TextAreaProps) => (
  <WritingArea
    returnKeyType="next"
    {...props}
    multiline={false}
    submitBehavior="submit"
    style={styles.line}
  />
);

/** Field for a reason, inside a dialog. */
export function ReasonField(props: TextAreaProps) {
  const { fontScale } = useWindowDimensions();
  return <WritingArea maxLength={2000} {...props} style={{ maxHeight: 120 * fontScale }} />;
}

const styles = StyleSheet.create({
  field: {
    ...fieldFrame,
    ...fontMaker("regular"),
    minHeight: 120,
    paddingVertical: 12,
    outlineColor: Colors.LIGHT_BLUE,
    fontSize: fontSize.m,
    lineHeight: 24,
    color: "#000",
    textAlignVertical: "top",
  },
  line: { minHeight: 50 },
});
