/*
 * Lists the options of a question in a bottom sheet and reports the index of the chosen one.
 * Dismissing the sheet counts as choosing the cancel option, so both ways go through `choose`.
 */
import { StyleSheet, Text } from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";
import { BottomSheet } from "./BottomSheet";

export interface ActionSheet {
  title: string;
  /**
   * Texts must differ from each other, as they serve as React keys.
   */
  options: string[];
  /**
   * Position within `options`. With "Copy", "Delete", "Cancel" and 2, a dismissal answers 2, just
   * like pressing "Cancel".
   */
  cancelButtonIndex: number;
}

export interface Question extends ActionSheet {
  answer: (index: number) => void;
}

export function Sheet({
  title,
  options,
  cancelButtonIndex,
  answer,
  close,
}: Question & { close: () => void }) {
  const choose = (index: number) => {
    // Comes before `answer`, so that it can't close something that `answer` opens.
    close();
    answer(index);
  };
  return (
    <BottomSheet visible label={title} onClose={() => choose(cancelButtonIndex)}>
      <Text role="heading" style={[typography.small, typography.centred, styles.title]}>
        {title}
      </Text>
      {options.map((option, index) => (
        <Touchable key={option} onPress={() => choose(index)} style={styles.option}>
          <Text style={[typography.centred, index === cancelButtonIndex ? styles.cancel : typography.strong]}>
            {option}
          </Text>
        </Touchable>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: space.s, paddingHorizontal: space.m },
  option: {
    minHeight: 52,
    paddingHorizontal: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  cancel: { ...StyleSheet.flatten(typography.body), color: Colors.GRAY },
});
