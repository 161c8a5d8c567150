import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text } from "react-native";
import { Form, Touchable, typography } from "../../components";
import { Strings, useLanguage } from "../../core/texts";

/** A placeholder for the drawer's route; pressing it goes back. */
export function MentoringScreen() {
  useLanguage();
  const { goBack } = useNavigation();
  return (
    <Form>
      <Touchable onPress={goBack} style={styles.whole}>
        <Text style={[typography.body, typography.centred]}>{Strings.HEADER_TEXTS.MENTORING_SCREEN}</Text>
      </Touchable>
    </Form>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
