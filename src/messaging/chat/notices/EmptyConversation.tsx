/*
 * Fills the chat area while a conversation has no messages to show. The mentor's card comes first,
 * then the welcome for support channels, and a general notice covers the rest. The card's
 * condition reads the open channel from the store, while the other two choices depend on the
 * channel passed in.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../../components";
import Images from "../../../components/Images";
import Picture from "../../../components/Picture";
import { person } from "../../../core/project";
import { useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { socketChannelNotice } from "../../messages/channelMessage";
import type { ChannelItem } from "../../records";
import { Bubble, MessageStyles, Said } from "../message";
import { MentorCard, meetsMentor } from "./MentorCard";

export function EmptyConversation({ channel }: { channel: ChannelItem }) {
  const hasMentorCard = useAppSelector(meetsMentor);
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {hasMentorCard ? (
        <MentorCard />
      ) : channel.channelType === "support" ? (
        <SupportWelcome />
      ) : (
        <Notice channel={channel} />
      )}
    </ScrollView>
  );
}

function Notice({ channel }: { channel: ChannelItem }) {
  const { title, message } = socketChannelNotice(channel);
  // Mentoring titles end with the channel's name: a title "Say hello to" and the name "Ann" give
  // "Say hello to Ann". Other channels keep the bare title.
  const withName = channel.channelType === "mentoring" ? `${title} ${channel.channelName}` : title;
  return (
    <View style={styles.notice}>
      <Picture of={Images.JOURNEY} style={styles.picture} />
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {withName}
      </Text>
      <Text style={[typography.small, typography.centred]}>{message}</Text>
    </View>
  );
}

/**
 * Draws two team bubbles straight from the texts, with an empty heading. Nothing is sent or
 * stored, so they don't count as messages.
 */
function SupportWelcome() {
  // While the person's record or first name is missing, the greeting appears without a name.
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name) ?? "";
  const { HELLO, WE_ARE_YOUR_SUPPORT_TEAM, QUESTION_TEXT_LINE } = Strings.MESSAGE_SCREEN;
  return (
    <Said by="team" heading={{}}>
      <Bubble>
        <Text style={MessageStyles.text}>{`${HELLO} ${firstName}!${WE_ARE_YOUR_SUPPORT_TEAM}`}</Text>
      </Bubble>
      <Bubble>
        <Text style={MessageStyles.text}>{QUESTION_TEXT_LINE}</Text>
      </Bubble>
    </Said>
  );
}

/**
 * flexGrow lets the content fill the screen, so a short notice is centred, yet still allows it to
 * grow beyond the screen and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: space.s },
  notice: { alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  picture: { width: 180, height: 150 },
});
