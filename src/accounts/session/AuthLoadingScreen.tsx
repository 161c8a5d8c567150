import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { resetNavigation } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { spokenName } from "../../platform/views/spokenName";
import { authorization } from "./authorization";

/** Runs the session check of app start as a screen. */
export function AuthLoadingScreen() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(authorization()).finally(() => resetNavigation("SplashScreen"));
  }, [dispatch]);
  return (
    <View style={styles.screen}>
      <ActivityIndicator {...spokenName(Strings.APP_NOTICES.LOADING)} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: "center", justifyContent: "center" } });
