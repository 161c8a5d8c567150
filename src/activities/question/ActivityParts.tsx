import { StyleSheet, Text, View } from "react-native";
import {
  HostedVideo,
  HtmlRenderer,
  LinearGradientBackground,
  PagePicture,
  playerAddress,
  space,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import { useRecord } from "../../core/lists";
import { Strings } from "../../core/texts";
import { useCategoryTitles } from "../list/categories";
import type { Run } from "../records";

/** The activity's title and the current question's number. Stays in place while the question scrolls. */
export function QuestionBand({ activity_id, current_question_position, num_questions }: Partial<Run>) {
  const activity = useRecord("activities", activity_id);
  const categories = useCategoryTitles(activity?.attributes?.category_ids);
  const { QUESTION, OF } = Strings.ACTIVITIES_SCREEN;
  return (
    <LinearGradientBackground colors={["#025b9e", "#28e9d9"]} start={[0, 0]} end={[1, 0]} style={styles.band}>
      <Picture of={Images.WHITE_DIAMOND_IMAGE} fit="cover" style={StyleSheet.absoluteFill} />
      <Text style={[typography.strong, styles.onBand]}>
        {`${QUESTION} ${current_question_position ?? ""} ${OF} ${num_questions ?? ""}`}
      </Text>
      {categories.length > 0 && (
        <Text style={[typography.small, styles.onBand]}>{categories.join(", ")}</Text>
      )}
    </LinearGradientBackground>
  );
}

/** The activity's introduction. Picture and video have a fixed size, to avoid a layout shift. */
export function AboutActivity({ id }: { id: number | undefined }) {
  const { title, intro, image_id, video_id, video_type } = useRecord("activities", id)?.attributes ?? {};
  return (
    <View style={styles.about}>
      {!!image_id?.trim() && <PagePicture of={pictureAddress(image_id, 1280)} label={title} />}
      <Text role="heading" style={typography.title}>
        {title}
      </Text>
      <HtmlRenderer html={intro} />
      {!!video_id && <HostedVideo address={playerAddress(video_id, video_type)} label={title} />}
    </View>
  );
}

/** The question's text. Its pictures have a fixed size, to avoid a layout shift. */
export const QuestionText = ({ html }: { html: string | undefined }) => (
  <HtmlRenderer
    html={html}
    baseFontStyle={{ fontSize: 18 }}
    ignoredStyles={["height", "width"]}
    tagsStyles={questionStyles}
  />
);
const questionStyles = { img: { width: "100%", height: 200 } } as const;

const styles = StyleSheet.create({
  band: { alignItems: "center", paddingVertical: space.s, paddingHorizontal: space.m },
  onBand: { color: Colors.WHITE, textAlign: "center" },
  about: { gap: space.s, paddingHorizontal: space.m },
});
