import { StyleSheet, Text, View } from "react-native";
import { Container, space, typography } from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Strings, useLanguage } from "../../core/texts";

/** Stands wherever a screen is still being built. */
export function OnItsWayScreen() {
  useLanguage();
  const { ON_ITS_WAY, ON_ITS_WAY_DETAIL } = Strings.APP_NOTICES;
  return (
    <Container>
      <View style={styles.middle}>
        <Picture of={Images.JOURNEY} style={styles.picture} />
        <Text style={[typography.heading, typography.centred]}>{ON_ITS_WAY}</Text>
        <Text style={[typography.body, typography.centred]}>{ON_ITS_WAY_DETAIL}</Text>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.s, padding: space.l },
  picture: { width: 220, height: 180, marginBottom: space.m },
});
