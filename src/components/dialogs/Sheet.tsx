import { Modal, Pressable, StyleSheet, Text } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Colors from "../Colors";
import { Touchable } from "../controls/Touchable";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { Appearing } from "./Appearing";

export interface ActionSheet {
  title: string;
  options: string[];
  cancelButtonIndex: number;
}

export interface Question extends ActionSheet {
  answer: (index: number) => void;
}

/** One question with its answers, at the bottom of the screen. */
export function Sheet({
  title,
  options,
  cancelButtonIndex,
  answer,
  close,
}: Question & { close: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const choose = (index: number) => {
    close();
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
      <Appearing way="rising" style={[styles.sheet, { paddingBottom: bottom + space.s }]}>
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
      </Appearing>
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
