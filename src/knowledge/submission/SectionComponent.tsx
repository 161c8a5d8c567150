import { StyleSheet, Text, View } from "react-native";
import { Card, GlyphButton, typography, WritingArea } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";
import type { DraftSection } from "./draft";
import { PictureField } from "./PictureField";

interface SectionComponentProps {
  section: DraftSection;
  /** Counts from 1. */
  place: number;
  onChange: (changes: Partial<DraftSection>) => void;
  onRemove: () => void;
  onAdd: () => void;
}

/** One section of the article. Once saved on the server it can be edited, but not removed. */
export function SectionComponent({ section, place, onChange, onRemove, onAdd }: SectionComponentProps) {
  const { id, isSent, title, body, picture } = section;
  const { SECTION, PLACEHOLDER_TEXT, PLACEHOLDER_TEXT_2, ADD_SECTION } = Strings.SUBMIT_ARTICLE_SCREEN;
  const { REMOVE } = Strings.APP_NOTICES.SPOKEN;
  const name = `${SECTION} ${place}`;
  return (
    <Card>
      <View style={styles.top}>
        <Text role="heading" style={[typography.heading, styles.heading]}>
          {SECTION}
        </Text>
        {!id && !isSent && (
          <GlyphButton
            aria-label={Strings.formatString(REMOVE, { name })}
            glyph="remove-circle-outline"
            color={Colors.ALERT_TEXT}
            onPress={onRemove}
          />
        )}
        <GlyphButton
          aria-label={`${ADD_SECTION}: ${name}`}
          glyph="add-circle-outline"
          color={Colors.CHECK_ICON_COLOR}
          onPress={onAdd}
        />
      </View>
      <WritingArea
        value={title}
        onChangeText={(text) => onChange({ title: text })}
        placeholder={PLACEHOLDER_TEXT}
        aria-label={`${name}: ${PLACEHOLDER_TEXT}`}
        style={styles.title}
      />
      <PictureField
        picture={picture}
        onChange={(chosen) => onChange({ picture: chosen })}
        label={Strings.formatString(Strings.KNOWLEDGE.PICTURE_OF, { name })}
      />
      <WritingArea
        value={body.text}
        onChangeText={(text) => onChange({ body: { text } })}
        placeholder={PLACEHOLDER_TEXT_2}
        aria-label={`${name}: ${PLACEHOLDER_TEXT_2}`}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "center" },
  heading: { flex: 1 },
  title: { minHeight: 50 },
});
