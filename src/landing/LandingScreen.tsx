import { StyleSheet, Text, View } from "react-native";
import { Container, space, typography } from "../components";
import Images from "../components/Images";
import Picture from "../components/Picture";
import { person, setSideMenuItems } from "../core/project";
import { useAppSelector } from "../core/state";
import { useLanguage } from "../core/texts";

/** The home of everybody who is signed in. */
export function LandingScreen() {
  useLanguage();
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name);
  const projectName = useAppSelector((state) => setSideMenuItems(state)?.projectName);
  return (
    <Container>
      <View style={styles.middle}>
        <Picture of={Images.HOMESCREEN_IMG} style={styles.picture} />
        <Text role="heading" style={[typography.title, typography.centred]}>
          {projectName}
        </Text>
        <Text style={[typography.body, typography.centred]}>{firstName}</Text>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.s, padding: space.l },
  picture: { width: 240, height: 200, marginBottom: space.m },
});
