import { StyleSheet, Text, View } from "react-native";
import { Icon, PagePicture, radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { formatLocalDate } from "../../core/formatting";
import { Strings } from "../../core/texts";
import { CommunityStyles } from "../CommunityStyles";
import { PostText } from "./PostText";

interface HeldPostProps {
  content: string;
  written?: string;
  picture?: string;
}

/** A post that waits for moderation, which only its author sees. */
export const HeldPost = ({ content, written, picture }: HeldPostProps) => (
  <View style={[CommunityStyles.card, styles.card]}>
    <View style={styles.line}>
      <Icon name="alert-circle" size={20} color={Colors.RED} />
      <Text style={[typography.small, styles.words]}>
        {Strings.PENDING_MODERATIONS} {written && formatLocalDate(written, "ll")}
      </Text>
    </View>
    <PostText>{content}</PostText>
    {picture && <PagePicture of={picture} label={Strings.FORUM.HELD_PICTURE} style={styles.picture} />}
    <Text style={[typography.small, styles.notice]}>
      {Strings.VALIDATION_MESSAGES.FlAGGED_MODERATION_THREAD_MESSAGE}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: space.s, padding: space.m, opacity: 0.6 },
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  words: { flex: 1 },
  // Multiplied with the card's own opacity of 60 %.
  picture: { opacity: 0.5 },
  notice: {
    padding: space.s,
    borderWidth: 1,
    borderColor: Colors.MODERATION_COLOR,
    borderRadius: radius.s,
    color: Colors.FOOTER_COLOR,
  },
});
