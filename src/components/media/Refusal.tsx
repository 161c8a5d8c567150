import { StyleSheet, Text, View } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";

/** In place of a picture or video on the whole screen: why there is nothing to see. */
export const Refusal = ({ children }: { children: string }) => (
  <View style={styles.screen}>
    <Text style={[typography.body, typography.centred, styles.text]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "center", padding: space.l, backgroundColor: Colors.HEADER_COLOUR },
  text: { color: Colors.WHITE },
});
