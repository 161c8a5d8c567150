import { StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../components";
import Images from "../../components/Images";
import { formatDate } from "../../core/formatting";
import { openPage } from "../../core/openPage";
import { guarded } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import type { EventAndStory } from "../records";
import { LandingPageCard } from "./LandingPageCard";
import { registrationAddress } from "./registration";

export function EventCard({ event }: { event: Partial<EventAndStory> }) {
  const dispatch = useAppDispatch();
  const texts = Strings.CONNECTION_FEED;
  const { event_title, event_start_time: start, event_end_time: end, event_description } = event;
  const address = registrationAddress(event.event_registration_link);
  const register =
    address && (() => dispatch(guarded(() => dispatch(openPage(address, texts.REGISTRATION)))));
  const times = [start, end].map((time) => time && formatDate(time, "HH:mm")).filter(Boolean);
  return (
    <LandingPageCard
      icon={Images.UPCOMING_ICON}
      title={texts.EVENTS}
      subtitle={texts.EVENTS_SUBTITLE}
      footer={texts.REGISTER}
      onPress={register || undefined}
    >
      {event_title ? (
        <Text numberOfLines={1} style={typography.strong}>
          {event_title}
        </Text>
      ) : null}
      <Line label={texts.DATE} text={start && formatDate(start, "MMM Do YYYY")} />
      <Line label={texts.TIME} text={times.join(" – ")} />
      <Line label={texts.DESCRIPTION} text={event_description} />
    </LandingPageCard>
  );
}

const Line = ({ label, text }: { label: string; text?: string }) =>
  text ? (
    <View style={styles.line}>
      <Text style={typography.body}>•</Text>
      <Text numberOfLines={3} style={[typography.body, styles.words]}>{`${label}: ${text}`}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: space.s },
  words: { flex: 1 },
});
