import { StyleSheet, Text, View } from "react-native";
import { MainButton, OutlinedButton, PagePicture, space, typography } from "../../components";
import { useColumnWidth } from "../../components/columnWidth";
import { pictureAddress } from "../../core/device";
import { firstWord } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { GoalStep, Mentee } from "../records";
import { PromptCards } from "./PromptCards";

interface MainPaneProps {
  step: Partial<GoalStep> | undefined;
  /** Set when a mentor views a mentee's step. */
  mentee: Partial<Mentee> | undefined;
  onWriteNotes: () => void;
  onChat: () => void;
}

export function MainPane({ step, mentee, onWriteNotes, onChat }: MainPaneProps) {
  const size = useColumnWidth(0.4);
  const { details, reflection_image_id } = step?.definition ?? {};
  const { THINK_ABOUT_WHAT_PROGRESS_MEANS_TO_YOU_PERSONALLY, CHAT_WITH } = Strings.GOALS_SCREEN.POP_UP;
  return (
    <View style={styles.pane}>
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {details?.title || THINK_ABOUT_WHAT_PROGRESS_MEANS_TO_YOU_PERSONALLY}
      </Text>
      {reflection_image_id && (
        <PagePicture
          of={pictureAddress(reflection_image_id)}
          label="Reflection Image"
          style={{ width: size }}
        />
      )}
      <PromptCards step={step} />
      {mentee ? (
        mentee.channel_id && (
          <MainButton onPress={onChat} style={styles.button}>
            {CHAT_WITH + firstWord(mentee.mentee_name)}
          </MainButton>
        )
      ) : (
        <>
          <MainButton onPress={onWriteNotes} style={styles.button}>
            Write notes
          </MainButton>
          <OutlinedButton onPress={onChat} style={styles.button}>
            Chat to mentor
          </OutlinedButton>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { alignItems: "center", gap: space.m },
  button: { alignSelf: "stretch" },
});
