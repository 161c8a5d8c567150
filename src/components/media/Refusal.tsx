import { StyleSheet, Text, View } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";

/** Full-screen explanation why a picture or video can't be shown. */
export const Refusal = ({ children }: { children: string }) => (
  <View style={styles.screen}>
    <Text style={[typography.body, typography.centred, styles.text]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "center", padding: space.l, backgroundColor: Colors.HEADER_COLOUR },
  text: { color: Colors.WHITE },
});
