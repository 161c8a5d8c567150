import { useEffect, useState } from "react";
import { Modal, Pressable, StyleSheet, Text } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Colors from "../Colors";
import { Touchable } from "../controls/Touchable";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { useAppearing } from "./appearing";

export interface ActionSheet {
  title: string;
  options: string[];
  cancelButtonIndex: number;
}

interface Question extends ActionSheet {
  answer: (index: number) => void;
}

let ask: (question: Question) => void = () => undefined;

/** Offers a few ways to go on, at the bottom of the screen; gives the place of the chosen one. */
export const chooseFrom = (sheet: ActionSheet) => new Promise<number>((answer) => ask({ ...sheet, answer }));

/** Draws what `chooseFrom` asks. */
export function ActionSheets() {
  const [question, setQuestion] = useState<Question | null>(null);
  useEffect(() => {
    ask = setQuestion;
  }, []);
  const { bottom } = useSafeAreaInsets();
  const appearing = useAppearing("rising");
  if (!question) return null;

  const { title, options, cancelButtonIndex, answer } = question;
  const choose = (index: number) => {
    setQuestion(null);
    answer(index);
  };
  const cancel = () => choose(cancelButtonIndex);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={title}
      onRequestClose={cancel}
    >
      <Pressable style={styles.outside} onPress={cancel} accessible={false} aria-hidden tabIndex={-1} />
      <Animated.View style={[styles.sheet, { paddingBottom: bottom + space.s }, appearing]}>
        <Text role="heading" style={[typography.small, typography.centred, styles.title]}>
          {title}
        </Text>
        {options.map((option, index) => (
          <Touchable key={option} onPress={() => choose(index)} style={styles.option}>
            <Text
              style={[typography.centred, index === cancelButtonIndex ? styles.cancel : typography.strong]}
            >
              {option}
            </Text>
          </Touchable>
        ))}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  outside: { flex: 1, backgroundColor: Colors.OVERLAY },
  sheet: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: Colors.WHITE,
  },
  title: { paddingBottom: space.s, paddingHorizontal: space.m },
  option: {
    minHeight: 52,
    paddingHorizontal: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  cancel: { ...StyleSheet.flatten(typography.body), color: Colors.GRAY },
});
