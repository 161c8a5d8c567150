// The component gallery at /?gallery.
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useAppDispatch } from "../../core/state";
import { type Language, Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { AlertDialog } from "../dialogs/AlertDialog";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { type GallerySection, sections } from "./sections";

const colours = [Colors.LOGO, "#2E7D5B", "#5B3FA8", "#C2185B", "#FFD54F"];

const withColour = (primary_color: string) => ({
  type: "GET_PROJECTS_SUCCESS",
  projectSessionPayload: {
    data: [],
    included: [{ id: "1", type: "partners", attributes: { primary_color } }],
  },
});

/**
 * Shows every component in its states, for developers and browser tests. `?gallery=buttons` shows one section. `more`:
 * sections from features.
 */
export default function Gallery({ section, more = [] }: { section?: string; more?: GallerySection[] }) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const [colour, setColour] = useState<string | null>(null);
  const shown = [...sections, ...more].filter(({ name }) => !section || name === section);
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {(["en", "cy"] satisfies Language[]).map((code) => (
          <Touchable key={code} aria-pressed={code === language} onPress={() => Strings.setLanguage(code)}>
            <Text style={[typography.centred, code === language ? typography.strong : typography.small]}>
              {code}
            </Text>
          </Touchable>
        ))}
        {colours.map((each) => (
          <Touchable
            key={each}
            aria-label={`Project colour ${each}`}
            aria-pressed={each === colour}
            style={styles.swatchPlace}
            onPress={() => {
              setColour(each);
              dispatch(withColour(each));
            }}
          >
            <View style={[styles.swatch, { backgroundColor: each }]} />
          </Touchable>
        ))}
      </View>
      <ScrollView contentContainerStyle={styles.sections} keyboardShouldPersistTaps="handled">
        {shown.map(({ name, Show }) => (
          <View key={name} role="region" aria-label={name} style={styles.section}>
            <Text role="heading" style={typography.small}>
              {name}
            </Text>
            <Show />
          </View>
        ))}
      </ScrollView>
      <AlertDialog />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  bar: {
    flexDirection: "row",
    justifyContent: "center",
    borderBottomWidth: 1,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  swatchPlace: { alignItems: "center" },
  swatch: { width: 24, height: 24, borderRadius: radius.pill },
  sections: { paddingVertical: space.m, gap: space.l },
  section: { gap: space.m, alignItems: "center" },
});
