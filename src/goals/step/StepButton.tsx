import { StyleSheet, View } from "react-native";
import { Icon, Touchable, touchSize } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface StepButtonProps {
  title: string;
  state: "locked" | "completed" | "open";
  onPress: () => void;
}

/** Opens a step. Also shows its state. */
export function StepButton({ title, state, onPress }: StepButtonProps) {
  const { OPEN, COMPLETED } = Strings.GOAL_STEP;
  if (state === "locked") {
    return (
      <View accessible role="img" aria-label="Locked" style={[styles.button, styles.locked]}>
        <Icon set="materialCommunity" name="lock" size={20} color={Colors.LOCK_TASK_ICON_BG} />
      </View>
    );
  }
  const isDone = state === "completed";
  return (
    <Touchable
      aria-label={Strings.formatString(isDone ? COMPLETED : OPEN, { title })}
      onPress={onPress}
      style={[styles.button, isDone ? styles.done : styles.open]}
    >
      <Icon
        set="materialCommunity"
        name={isDone ? "check" : "chevron-right"}
        size={26}
        color={Colors.WHITE}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: touchSize,
    height: touchSize,
    borderRadius: touchSize / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  locked: { borderWidth: 2, borderColor: Colors.LOCK_TASK_ICON_BG },
  done: { backgroundColor: Colors.COMPLETED_TASK_ICON_BG },
  open: { backgroundColor: Colors.DASHBOARD_BTN },
});
