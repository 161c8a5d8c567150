/*
 * Introduces a matched mentee to their mentor before the conversation starts. meetsMentor is the
 * gate that the surrounding screen asks; MentorCard itself doesn't repeat those conditions. The
 * card takes the mentor from the members of the mentoring channel and the biography from the
 * matching data, and its button leaves the chat for the profile.
 */
import { StyleSheet, Text, View } from "react-native";
import { Avatar, Card, OutlinedButton, space, typography } from "../../../components";
import { navigationRef } from "../../../core/navigation";
import { isMentee, membership, projectFlag } from "../../../core/project";
import type { RootState, Thunk } from "../../../core/state";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { isMentorKnown, mentorBiography } from "../../../matching/data";
import { mentorIn, mentoringChannelId } from "../../channels/channelDocuments";
import { closeChannel } from "../../conversation/openChannel";
import { currentChannel } from "../../messages/channelMessage";
import { Bubble, MessageStyles, Said } from "../message";

/** Matched mentees see their mentor's card above the first message. */
export const meetsMentor = (state: RootState) =>
  projectFlag("typeform_enabled")(state) &&
  membership(state)?.attributes?.state === "matched" &&
  isMentee(state) &&
  currentChannel(state)?.channelType === "mentoring" &&
  isMentorKnown(state);

/**
 * Navigation is handed to closeChannel as a callback instead of being called here, which ties the
 * move to the profile to the closing of the channel.
 */
const openMentorProfile = (): Thunk => (dispatch) =>
  dispatch(closeChannel({ afterwards: () => navigationRef.navigate("mentorProfile") }));

/** Introduces the mentor. Projects without automation, which have no guide of their own, also get tips. */
export function MentorCard() {
  const dispatch = useAppDispatch();
  // The mentor is looked up by the mentoring channel's id, not through a prop. The result may be
  // undefined, hence the optional access to its picture and name below.
  const mentor = useAppSelector((state) => mentorIn(state, mentoringChannelId(state)));
  // An empty biography is left out. The double negation below matters: a bare empty string inside
  // a View is an error in React Native, while false draws nothing.
  const bio = useAppSelector(mentorBiography);
  const isAutomated = useAppSelector(projectFlag("automation_enabled"));
  const { MEET_YOUR_MENTOR, VIEW_MENTOR_PROFILE } = Strings.MESSAGE_SCREEN;
  return (
    <View style={styles.whole}>
      <Card title={MEET_YOUR_MENTOR} centred style={styles.card}>
        <Avatar id={mentor?.avatar_id} name={mentor?.display_name} size={120} />
        {!!bio && (
          <Text style={[typography.body, typography.centred]} numberOfLines={4}>
            {bio}
          </Text>
        )}
        <OutlinedButton onPress={() => dispatch(openMentorProfile())}>{VIEW_MENTOR_PROFILE}</OutlinedButton>
      </Card>
      {!isAutomated && <FirstTips />}
    </View>
  );
}

/** Tips for a first message. They look like messages from the team but exist only on the screen. */
function FirstTips() {
  const { MESSAGE1, MESSAGE2 } = Strings.MENTOR_CHAT_BOT.MESSAGE_PART;
  const { LINE1, LINE2, LINE3, LINE4 } = MESSAGE2;
  // Three bubbles result: an opening text, one bubble with an introductory line and a list
  // numbered 1 to 3, and a closing reminder. Each text is also its React key, so the three must
  // differ from one another.
  const tips = [
    MESSAGE1,
    `${LINE1}:\n1. ${LINE2}\n2. ${LINE3}\n3. ${LINE4}`,
    Strings.MESSAGE_SCREEN.REMEMBER_TO_BE_YOURSELF,
  ];
  return (
    <Said by="team" heading={{}}>
      {tips.map((tip) => (
        <Bubble key={tip}>
          <Text style={MessageStyles.text}>{tip}</Text>
        </Bubble>
      ))}
    </Said>
  );
}

const styles = StyleSheet.create({
  whole: { paddingBottom: space.m },
  card: { margin: space.m, marginTop: space.s },
});
