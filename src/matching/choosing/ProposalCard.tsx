import { StyleSheet, Text, View } from "react-native";
import { Card, Icon, space, Touchable, typography, useLines } from "../../components";
import Colors from "../../components/Colors";
import { capitalizeFirstLetter } from "../../core/formatting";
import { Strings } from "../../core/texts";
import { knownTopics, topicName } from "../helpTopics";
import { Fact, Points } from "../Points";
import type { ProposedMentor } from "../records";
import { MentorHead } from "./MentorPage";

interface ProposalCardProps {
  mentor: ProposedMentor;
  onOpen: () => void;
  onReadMore: () => void;
}

/** In characters. Longer biographies are truncated. */
const longBiography = 60;

export function ProposalCard({ mentor, onOpen, onReadMore }: ProposalCardProps) {
  const { display_name = "", location, education, user_tasks, user_biography = "" } = mentor;
  const lines = useLines();
  const words = Strings.MENTOR_CARD;
  const { VIEW_PROFILE } = Strings.MATCHING_NOTICES;
  const topics = Strings.getLanguage() === "en" ? (user_tasks ?? []) : knownTopics(user_tasks).map(topicName);
  return (
    <Card>
      <Touchable aria-label={`${VIEW_PROFILE}: ${display_name}`} onPress={onOpen} style={styles.facts}>
        <MentorHead mentor={mentor} size={100} />
        {!!location?.trim() && (
          <Text style={[typography.small, typography.centred]}>{capitalizeFirstLetter(location)}</Text>
        )}
        {!!education && (
          <Fact title={words.QUALIFICATIONS}>
            <Text style={typography.body} numberOfLines={lines(1)}>
              {capitalizeFirstLetter(education)}
            </Text>
          </Fact>
        )}
        {topics.length > 0 && (
          <Fact title={words.I_CAN_HELP}>
            <Points of={topics} />
          </Fact>
        )}
        {!!user_biography && (
          <Fact title={words.ABOUT_ME}>
            <Text style={typography.body} numberOfLines={lines(2)}>
              {user_biography.length < longBiography ? user_biography : `${user_biography}...`}
            </Text>
          </Fact>
        )}
        <View style={styles.more}>
          <Text style={typography.strong}>{VIEW_PROFILE}</Text>
          <Icon name="chevron-forward" size={20} color={Colors.GRAY} />
        </View>
      </Touchable>
      {user_biography.length > longBiography && (
        <Touchable onPress={onReadMore}>
          <Text style={[typography.body, styles.link]}>{`${words.READ_MORE}${display_name}...`}</Text>
        </Touchable>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 12, justifyContent: "flex-start" },
  more: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xs },
  link: { color: Colors.LINK },
});
