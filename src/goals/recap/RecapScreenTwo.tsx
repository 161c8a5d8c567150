import { StyleSheet, Text, View } from "react-native";
import { Accent, flowing, space, typography, WhenLoaded } from "../../components";
import Images from "../../components/Images";
import { firstWord, fontMaker } from "../../core/formatting";
import { useList } from "../../core/lists";
import { greetingName, projectUserId } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import type { Mentee } from "../records";
import { RecapPage } from "./RecapPage";
import { getOffBoardingsRecapDetails } from "./recap";

interface RecapScreenTwoProps {
  /** Set when a mentor views a mentee's recap. */
  mentee: Partial<Mentee> | undefined;
  onNext: () => void;
}

/** Statistics of the mentorship. */
export function RecapScreenTwo({ mentee, onNext }: RecapScreenTwoProps) {
  const own = useAppSelector(projectUserId);
  const name = useAppSelector(greetingName);
  const list = useList(getOffBoardingsRecapDetails, String((mentee ? mentee.project_user_id : own) ?? ""));
  const { total_active_days, messages_exchanged, video_call_minutes } = list.rows[0]?.attributes ?? {};
  const words = Strings.RECAP_SCREEN;
  return (
    <RecapPage
      ground={Images.offBoardingScreenRecap[1]}
      onReload={list.reload}
      next={{ title: words.MENTORING_JOURNEY_RESULTS, onPress: onNext }}
    >
      <Text role="heading" maxFontSizeMultiplier={1.4} style={[typography.title, styles.title]}>
        {mentee
          ? Strings.formatString(flowing(words.MENTOR_AND_MENTEE_WRAP_UP_STATS), {
              mentorMenteeName: <Accent>{`${name} and ${firstWord(mentee.mentee_name)}'s`}</Accent>,
            })
          : Strings.formatString(words.S_WRAP_UP_STATS, { name: <Accent>{`${name}'s`}</Accent> })}
      </Text>
      <WhenLoaded ready={list.isKnown} busy={!!list.load} failed={!!list.failure} onRetry={list.reload}>
        <View style={styles.cards}>
          <RecapCard value={total_active_days} one={words.DAY_ACTIVE} many={words.DAYS_ACTIVE} />
          <RecapCard
            value={messages_exchanged}
            one={words.MESSAGE_EXCHANGED}
            many={words.MESSAGES_EXCHANGED}
          />
          <RecapCard
            value={video_call_minutes}
            one={words.VIDEO_CALL_MINUTE}
            many={words.VIDEO_CALL_MINUTES}
          />
        </View>
      </WhenLoaded>
    </RecapPage>
  );
}

function RecapCard({ value, one, many }: { value: number | string | undefined; one: string; many: string }) {
  const figure = Number(value) || 0;
  return (
    <View accessible>
      <Text maxFontSizeMultiplier={1.2} style={styles.figure}>
        {figure}
      </Text>
      <Text style={typography.heading}>{figure === 1 ? one : many}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 28, lineHeight: 38 },
  cards: { gap: space.l, paddingHorizontal: space.l },
  figure: {
    ...StyleSheet.flatten(typography.title),
    ...fontMaker("bold"),
    fontSize: 56,
    lineHeight: 68,
    letterSpacing: -2,
  },
});
