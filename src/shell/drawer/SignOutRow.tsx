import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { space, Touchable, touchSize, typography } from "../../components";
import Colors from "../../components/Colors";

/** Space above the sign-out button. Shrinks with the number of conversations; fixed on tablets. */
function roomAbove(conversations: number, width: number): number {
  if (width > 500) return touchSize * 2;
  return width * Math.max(0.3, 0.5 - 0.05 * Math.max(0, Math.ceil(conversations / 2) - 1));
}

export function SignOutRow({ title, conversations, onPress }: SignOutRowProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.room, { minHeight: roomAbove(conversations, width) }]}>
      <Touchable onPress={onPress} style={styles.row}>
        <Text style={[typography.strong, styles.text]}>{title}</Text>
      </Touchable>
    </View>
  );
}
interface SignOutRowProps {
  title: string;
  conversations: number;
  onPress: () => void;
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, justifyContent: "flex-end", paddingBottom: space.m },
  row: {
    paddingHorizontal: space.m,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.5)",
  },
  text: { color: Colors.WHITE },
});
