import { Text } from "react-native";
import { useLargeLetters } from "../largeLetters";
import { typography } from "../typography";

/** Uses the placeholder as the field's name. With large fonts it would be cut off, so it moves above the field. */
export function useName(placeholder: string | undefined) {
  const isAbove = useLargeLetters() && !!placeholder;
  if (!isAbove) return { name: null, placeholder };
  // Hidden from screen readers, which get the name from the field itself.
  const name = (
    <Text aria-hidden style={typography.small}>
      {placeholder}
    </Text>
  );
  return { name, placeholder: undefined };
}
