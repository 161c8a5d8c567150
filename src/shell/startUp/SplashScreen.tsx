import { useCallback, useEffect, useState } from "react";
import { ActivityIndicator, Button, StyleSheet, Text, View } from "react-native";
import { resetStackAndNavigate } from "../../core/navigation";
import { getProjects, getSelectedProject, getUserDetails } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";

/** Loads the current project and the user's place in it, then opens the app. */
export function SplashScreen() {
  const dispatch = useAppDispatch();
  const [failed, setFailed] = useState(false);

  const load = useCallback(async () => {
    setFailed(false);
    if (!(await deviceStorage.has("LOGGED_IN"))) return;
    try {
      const last = await deviceStorage.read("LAST_ACCESSED_PROJECT_ID");
      await (last ? dispatch(getSelectedProject(last)) : dispatch(getProjects()));
      await dispatch(getUserDetails());
      resetStackAndNavigate("DrawerNavigator");
    } catch {
      setFailed(true);
    }
  }, [dispatch]);

  useEffect(() => {
    load();
  }, [load]);

  return (
    <View style={styles.screen}>
      {failed ? (
        <>
          <Text>{Strings.NETWORK_ERROR}</Text>
          <Button title={Strings.RETRY} onPress={load} />
        </>
      ) : (
        <ActivityIndicator accessibilityLabel={Strings.APP_NOTICES.LOADING} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: "center", justifyContent: "center" } });
