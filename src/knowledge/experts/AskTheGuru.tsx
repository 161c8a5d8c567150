import { StyleSheet, Text, View } from "react-native";
import {
  Form,
  HostedVideo,
  inkOf,
  inkOn,
  LinearGradientBackground,
  MaybeHtml,
  radius,
  space,
  typography,
  useProjectColour,
} from "../../components";
import { withAlpha } from "../../components/Colors";
import type { Resource } from "../../core/http";
import { Strings } from "../../core/texts";
import type { Expert, ExpertSettings } from "../records";
import { Answers } from "./Answers";
import { ExpertPicture } from "./ExpertPicture";
import { expertVideo } from "./expertVideo";

interface AskTheGuruProps {
  expert: Resource<Expert>;
  /** The project's settings, if the user can ask a question here. */
  asking?: Partial<ExpertSettings>;
}

/** An expert's profile with their answers, or with the form to ask them. */
export function AskTheGuru({ expert, asking }: AskTheGuruProps) {
  const { title, description } = expert.attributes ?? {};
  const video = expertVideo(expert.attributes ?? {});
  const borderColor = inkOf(useProjectColour());
  return (
    // The screen around it keeps clear of the phone's edges.
    <Form edges={[]}>
      <View style={styles.page}>
        <Band {...expert.attributes} />
        {!!title && <Text style={[typography.heading, typography.centred]}>{title}</Text>}
        {!!description && <MaybeHtml text={description} />}
        {video && <HostedVideo address={video} label={Strings.KNOWLEDGE.EXPERT_VIDEO} />}
        <View style={[styles.rule, { borderColor }]} />
        <Answers expert={expert} asking={asking} />
      </View>
    </Form>
  );
}

function Band({ name, image_id }: Partial<Expert>) {
  const colour = useProjectColour();
  const { PROFILE_PICTURE_OF } = Strings.APP_NOTICES.SPOKEN;
  return (
    <LinearGradientBackground colors={[withAlpha(colour, "80"), colour]} style={styles.band}>
      <ExpertPicture
        id={image_id}
        size={100}
        label={name && Strings.formatString(PROFILE_PICTURE_OF, { name })}
      />
      <Text role="heading" style={[typography.heading, typography.centred, { color: inkOn(colour) }]}>
        {name}
      </Text>
    </LinearGradientBackground>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  band: { alignItems: "center", gap: space.s, padding: space.m, borderRadius: radius.l },
  rule: { borderTopWidth: 1 },
});
