import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { LinearGradientBackground, MainButton, radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { useRecord } from "../../core/lists";
import { navigationRef, useIsHere } from "../../core/navigation";
import { guarded } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { useLanguage } from "../../core/texts";
import type { Run } from "../records";
import { startActivity } from "./activities";
import { categoryLine, useCategoryTitles } from "./categories";
import { stateLook } from "./stateLook";

interface ActivitiesCardProps {
  id: number | undefined;
  /** The mentee's progress; undefined if the activity was never started. */
  run: Partial<Run> | undefined;
}

/** An activity with the mentee's next step: start, continue or read. */
export const ActivitiesCard = memo(function ActivitiesCard({ id, run }: ActivitiesCardProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const { title, cover_text, image_id, category_ids } = useRecord("activities", id)?.attributes ?? {};
  const categories = useCategoryTitles(category_ids);
  const { ground, label, action, onlyReads } = stateLook(run?.state);
  const isRejected = run?.state === "rejected";
  const showsPicture = !!image_id?.trim() && !run?.completed && !onlyReads;
  if (!id || !title) return null;

  const open = async () => {
    if (!run) await dispatch(startActivity(id));
    if (isHere()) navigationRef.navigate("ActivitiesQuestion", { activityId: id });
  };
  const color = isRejected ? Colors.RED : "#55801c";
  return (
    <LinearGradientBackground
      colors={ground}
      start={[0, 0]}
      end={[1, 0]}
      style={[styles.card, isRejected && { borderColor: color }]}
    >
      <Picture of={Images.WHITE_DIAMOND_IMAGE} fit="cover" style={StyleSheet.absoluteFill} />
      <View style={[styles.head, showsPicture && styles.withPicture]}>
        {showsPicture && (
          <Picture
            of={pictureAddress(image_id, 1280)}
            fit="cover"
            style={[StyleSheet.absoluteFill, styles.faded]}
          />
        )}
        <Text style={[typography.small, styles.words]}>{categoryLine(categories)}</Text>
        <View style={styles.rule} />
        <Text role="heading" numberOfLines={2} style={[typography.title, styles.words]}>
          {title}
        </Text>
      </View>
      {!!label && <Text style={[typography.strong, styles.words, styles.label]}>{label}</Text>}
      <View style={styles.cover}>
        <Text numberOfLines={4} style={[typography.body, styles.words]}>
          {cover_text}
        </Text>
      </View>
      <MainButton
        aria-label={`${action}: ${title}`}
        color="#ffffff"
        ink={color}
        onPress={() => (onlyReads ? open() : dispatch(guarded(open)))}
        style={[styles.button, { borderColor: color }]}
      >
        {action}
      </MainButton>
    </LinearGradientBackground>
  );
});

const styles = StyleSheet.create({
  card: {
    minHeight: 400,
    marginHorizontal: space.m,
    marginVertical: space.s,
    paddingBottom: space.l,
    borderWidth: 1,
    borderColor: Colors.BLACK,
    borderRadius: radius.l,
    overflow: "hidden",
  },
  head: { minHeight: 140, justifyContent: "center", gap: space.s, padding: space.m },
  withPicture: { minHeight: 180 },
  faded: { opacity: 0.4 },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.WHITE },
  words: { color: Colors.WHITE, textAlign: "center" },
  label: { paddingVertical: space.s },
  cover: { flexGrow: 1, padding: space.m },
  button: { alignSelf: "center", minWidth: "70%", maxWidth: "90%", borderWidth: 2 },
});
