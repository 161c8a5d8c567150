import { StyleSheet, Text, View } from "react-native";
import { NoRows, RetryLine, ScrollPage, space, typography } from "../components";
import Colors from "../components/Colors";
import Images from "../components/Images";
import Picture from "../components/Picture";
import { useList } from "../core/lists";
import { membership } from "../core/project";
import { useAppSelector } from "../core/state";
import { Strings } from "../core/texts";
import type { MessageStreak } from "./records";
import { messageStreak } from "./streak";

/** A mentee's message streak in weeks, and the days of this week with a message. */
export function MessageStreakTabScreen({ projectUserId }: { projectUserId: string }) {
  const project_id = useAppSelector((state) => membership(state)?.attributes?.project_id);
  const list = useList(messageStreak, {
    project_user_id: projectUserId,
    project_id,
  });
  const record = list.rows[0]?.attributes?.message_streak;
  if (!record) return <NoRows list={list} />;
  return (
    <ScrollPage onReload={list.reload} contentContainerStyle={styles.page}>
      {list.failure && <RetryLine text={list.failure.words} onPress={list.reload} />}
      <Streak record={record} />
    </ScrollPage>
  );
}

function Streak({
  record: { streak = 0, running_week, total_weeks, current_week },
}: {
  record: MessageStreak;
}) {
  const texts = Strings.ACHIEVEMENT_SCREEN;
  const { WEEK, SO_FAR_NONE } = Strings.BADGE_VIEWS;
  const unit = streak === 1 ? WEEK : texts.WEEKS;
  return (
    <>
      <View>
        {streak > 0 && (
          <Text role="heading" style={[typography.title, typography.centred]}>
            {texts.AWESOME}
          </Text>
        )}
        <Text style={[typography.body, typography.centred]}>
          {streak > 0 ? texts.MAINTAINED_MESSAGING_STREAK : SO_FAR_NONE}
        </Text>
      </View>
      <View accessible role="img" aria-label={`${streak} ${unit}`} style={styles.picture}>
        <Picture of={Images.MESSAGE_STREAK} style={StyleSheet.absoluteFill} />
        <Text style={styles.number} allowFontScaling={false}>
          {streak}
        </Text>
        <Text style={styles.unit} allowFontScaling={false}>
          {unit}
        </Text>
      </View>
      <Days sent={Array.isArray(current_week) ? current_week : []} />
      {running_week != null && total_weeks != null && (
        <Text style={[typography.body, typography.centred]}>
          {`${texts.YOU_ARE_IN_WEEK} ${running_week} ${texts.OF} ${total_weeks}`}
        </Text>
      )}
    </>
  );
}

function Days({ sent }: { sent: readonly (string | number)[] }) {
  const { DAY_LETTERS, DAY_NAMES } = Strings.DASHBOARDS;
  const names = DAY_NAMES.split(" ");
  const letters = DAY_LETTERS.split(" ");
  const { SENT_ON, NOT_SENT_ON } = Strings.BADGE_VIEWS;
  return (
    <View style={styles.days}>
      {names.slice(0, sent.length).map((day, place) => {
        const isSent = Number(sent[place]) === 1;
        return (
          <View
            key={day}
            accessible
            role="img"
            aria-label={Strings.formatString(isSent ? SENT_ON : NOT_SENT_ON, { day })}
            style={[styles.day, isSent && styles.sent]}
          >
            <Text
              allowFontScaling={false}
              style={[typography.strong, styles.letter, isSent && styles.letterSent]}
            >
              {letters[place]}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const orange = Colors.CALL_END_BG;
const figures = { ...typography.title, color: orange, textAlign: "center" } as const;

const styles = StyleSheet.create({
  page: { alignItems: "center" },
  picture: { width: 250, height: 250, alignItems: "center", justifyContent: "center" },
  number: { ...figures, fontSize: 64, lineHeight: 70 },
  unit: figures,
  // Wraps after four of the seven days.
  days: { width: 280, flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: space.m },
  day: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 4,
    borderColor: Colors.IMAGE_BACKGROUND_COLOR,
    borderRadius: 25,
  },
  sent: { borderColor: orange },
  letter: { color: Colors.SUBTITLE_TEXT },
  letterSent: { color: orange },
});
