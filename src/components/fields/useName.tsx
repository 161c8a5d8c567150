import { Text } from "react-native";
import { useLargeLetters } from "../largeLetters";
import { typography } from "../typography";

/** What tells which field this is: its placeholder or, where large letters would cut that off, a name above it. */
export function useName(placeholder: string | undefined) {
  const isAbove = useLargeLetters() && !!placeholder;
  if (!isAbove) return { name: null, placeholder };
  // Screen readers hear it from the field itself.
  const name = (
    <Text aria-hidden style={typography.small}>
      {placeholder}
    </Text>
  );
  return { name, placeholder: undefined };
}
