/*
 * Shows the form for feedback on the call that has just ended, with a text, a rating in stars and
 * a yes or no question. The values live in a written draft under `feedbackForm`, so what was typed
 * can survive a restart. Sending goes through `sendFeedback`, which resets the call status after
 * success; closing drops the draft and resets the status itself.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  Icon,
  LockedModal,
  MainButton,
  RadioButton,
  ReasonField,
  space,
  Touchable,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useWritten } from "../../core/written";
import { checkVideoCallStatus, feedbackForm } from "../call/status";
import { newFeedback, sendFeedback } from "./videoFeedback";

export function FeedbackModal() {
  useLanguage();
  const dispatch = useAppDispatch();
  // Built once, at the first render, so the details of the call stay those from when the form
  // opened, even if the store changes while the user writes.
  const [initial] = useState(() => dispatch(newFeedback()));
  const form = useWritten(feedbackForm, initial);
  const { values: feedback, change } = form;
  // Both steps are needed. With a draft left behind, `isFeedbackDue` could stay true even when the
  // status is null, and no new call could begin.
  const close = () => {
    form.discard();
    dispatch(checkVideoCallStatus(null));
  };
  const { FEEDBACK_POINT1, FEEDBACK_POINT2, FEEDBACK_POINT3, YES_TEXT, NO_TEXT, SUBMIT } =
    Strings.CODE_OF_CONDUCT;
  return (
    <LockedModal
      visible
      label={FEEDBACK_POINT2}
      onClose={close}
      footer={
        <MainButton onPress={() => form.send((said) => dispatch(sendFeedback(said)))}>{SUBMIT}</MainButton>
      }
    >
      <Text style={typography.strong}>{FEEDBACK_POINT1}</Text>
      <ReasonField aria-label={FEEDBACK_POINT1} placeholder="" {...form.typed("suggestions")} />
      <Text style={typography.strong}>{FEEDBACK_POINT2}</Text>
      <Stars rating={feedback.rating} onChoose={(rating) => change({ rating })} />
      <Text style={typography.strong}>{FEEDBACK_POINT3}</Text>
      <View role="radiogroup" aria-label={FEEDBACK_POINT3} style={styles.answers}>
        <RadioButton checked={feedback.hasConcerns} onPress={() => change({ hasConcerns: true })}>
          {YES_TEXT}
        </RadioButton>
        <RadioButton checked={!feedback.hasConcerns} onPress={() => change({ hasConcerns: false })}>
          {NO_TEXT}
        </RadioButton>
      </View>
    </LockedModal>
  );
}

/**
 * With a rating of 3, the stars 1 to 3 are filled but only the third is announced as checked, as
 * in a radio group. A rating of 0 leaves all five empty, and pressing a star can't bring it back.
 */
function Stars({ rating, onChoose }: { rating: number; onChoose: (rating: number) => void }) {
  return (
    <View role="radiogroup" aria-label={Strings.CODE_OF_CONDUCT.FEEDBACK_POINT2} style={styles.stars}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Touchable
          key={star}
          role="radio"
          aria-checked={star === rating}
          aria-label={Strings.formatString(Strings.CALL_NOTICES.SPOKEN.STARS, { count: star })}
          onPress={() => onChoose(star)}
          style={styles.star}
        >
          <Icon
            name={star <= rating ? "star" : "star-outline"}
            size={32}
            color={star <= rating ? Colors.LOGO : Colors.GRAY}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: "row", gap: space.l },
  stars: { flexDirection: "row", justifyContent: "center" },
  star: { alignItems: "center" },
});
