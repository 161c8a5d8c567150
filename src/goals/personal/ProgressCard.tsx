/*
 * Draws one step as a row: its number with a dashed line down to the next step, then its content
 * and a button. The unlock date decides first: a locked step shows grey shapes instead of its
 * words. Otherwise the words and the button both call onOpen, and completion changes the text and
 * the state of the button. The card holds no state; everything follows from the props.
 */
import { StyleSheet, Text, View } from "react-native";
import { HtmlRenderer, radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { DashedBorder } from "../DashedBorder";
import type { GoalStep } from "../records";
import { isLocked } from "../step/isLocked";
import { plainLook } from "../step/plainLook";
import { StepButton } from "../step/StepButton";
import { StepWords } from "../step/StepWords";

interface ProgressCardProps {
  step: Partial<GoalStep> | undefined;
  /** Index of the step, from 0. */
  place: number;
  /**
   * The last step gets no dashed line, as no step follows it.
   */
  isLast: boolean;
  onOpen: () => void;
}

/**
 * Looked up by the index from 0, so place 2 gives "third". The list ends at place 9; from there on
 * checkIn falls back to the number, which is 11 for place 10.
 */
const ordinals = "first second third fourth fifth sixth seventh eighth ninth tenth".split(" ");

/** In English, like all texts of the steps. */
const checkIn = (place: number) =>
  `Awesome work - you've made it to the ${ordinals[place] ?? place + 1} check-in!`;

/** One step of the personal goal, with the line to the next. */
export function ProgressCard({ step, place, isLast, onOpen }: ProgressCardProps) {
  // Takes precedence over isDone: a step that is both locked and completed is shown as locked.
  const locked = isLocked(step?.unlock_date);
  // A missing value counts as not completed.
  const isDone = step?.is_completed === true;
  // Stays a string even while the step or its definition is missing, because the heading and the
  // button both use it.
  const title = step?.definition?.details?.title ?? "";
  return (
    <View style={styles.row}>
      <View style={styles.way}>
        <View style={styles.number}>
          <Text style={[typography.strong, styles.digits]} maxFontSizeMultiplier={1.3}>
            {place + 1}
          </Text>
        </View>
        {!isLast && <DashedBorder width={3} dashes={[5, 5]} color={Colors.BLACK} style={styles.onward} />}
      </View>
      <View style={styles.card}>
        {locked ? (
          <View accessible aria-label="Locked Step" role="img" style={styles.words}>
            <View style={styles.lockedTitle} />
            <View style={styles.lockedBox} />
          </View>
        ) : (
          <StepWords onPress={onOpen}>
            <Text role="heading" style={typography.strong}>
              {title}
            </Text>
            <Content step={step} place={place} isDone={isDone} />
          </StepWords>
        )}
        <StepButton
          title={title}
          state={locked ? "locked" : isDone ? "completed" : "open"}
          onPress={onOpen}
        />
      </View>
    </View>
  );
}

/**
 * The body of an unlocked step. The completion text appears only if the step is done and the text
 * isn't empty; in every other case the check-in sentence stands there. An open step at place 0
 * therefore reads "the first check-in". The picture is left out if there is no image id.
 */
function Content({ step, place, isDone }: Pick<ProgressCardProps, "step" | "place"> & { isDone: boolean }) {
  const { details, description_image_id } = step?.definition ?? {};
  return (
    <View style={styles.box}>
      <Text style={typography.body}>{(isDone && details?.completion_text) || checkIn(place)}</Text>
      {description_image_id && (
        <Picture
          of={pictureAddress(description_image_id, 1280)}
          label="Banner"
          fit="cover"
          style={styles.banner}
        />
      )}
      <HtmlRenderer html={plainLook(details?.description)} />
    </View>
  );
}

/**
 * A radius of 16 on a box of 32 makes the number a circle. The space between steps is padding of
 * the card, not of the row, so the column with the dashed line is stretched over it too and the
 * line isn't interrupted there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: space.s },
  way: { width: 32, alignItems: "center" },
  number: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.LOCK_TASK_ICON_BG,
  },
  digits: { color: Colors.WHITE },
  onward: { flex: 1 },
  card: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.s, paddingBottom: space.l },
  words: { flex: 1, gap: space.s },
  box: { gap: space.s, padding: space.m, borderRadius: radius.l, backgroundColor: Colors.DASHBOARD_CARDS_BG },
  banner: { width: "100%", aspectRatio: 16 / 9, borderRadius: radius.m },
  lockedTitle: {
    width: "78%",
    height: 20,
    borderRadius: radius.s,
    backgroundColor: Colors.LOCK_TASK_CARD_BG,
  },
  lockedBox: { height: 90, borderRadius: radius.l, backgroundColor: Colors.LOCK_TASK_CARD_BG },
});
