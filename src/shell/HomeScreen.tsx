import { Button, StyleSheet, Text, View } from "react-native";
import { logOut } from "../accounts";
import { person, setSideMenuItems } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings } from "../core/texts";

export function HomeScreen() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(person);
  const project = useAppSelector(setSideMenuItems);
  return (
    <View style={styles.screen}>
      <Text accessibilityRole="header">{project?.projectName}</Text>
      <Text>{user?.attributes?.first_name}</Text>
      <Button
        title={Strings.ALERT_MESSAGES.SIGN_OUT}
        onPress={() => dispatch(logOut()).catch(() => undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: "center", justifyContent: "center" } });
