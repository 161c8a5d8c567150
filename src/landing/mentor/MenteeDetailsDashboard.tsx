import { StyleSheet, Text, View } from "react-native";
import { WeekStreak } from "../../achievements";
import {
  Accent,
  Container,
  Icon,
  NoteHeader,
  ProgressBar,
  RetryLine,
  ScrollPage,
  Section,
  space,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import { pictureAddress } from "../../core/device";
import { formatTimestampForLastActive } from "../../core/formatting";
import { navigationRef, useParams } from "../../core/navigation";
import { hasEnded } from "../../core/programmeDates";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { AreaChart } from "../../goals";
import { goToConversation } from "../../messaging/data";
import { CheckInCard } from "../dashboard/CheckInCard";
import { DashBoardButton } from "../dashboard/DashBoardButton";
import { DashboardToCome } from "../dashboard/DashboardToCome";
import { TaskCards } from "../dashboard/TaskCards";
import { useDashboard } from "../dashboard/useDashboard";
import type { DashboardDetails, Mentee } from "../records";
import { firstNameOf } from "./mentees";

/** From the mentor's dashboard, with the mentee's goal. */
export type MenteeData = Partial<Mentee>;

/** Read-only view of a mentee's progress. */
export function MenteeDetailsDashboard() {
  useLanguage();
  const { menteeData } = useParams<"MenteeDetailsDashboard">();
  return (
    <Container>{menteeData && <MenteePage key={menteeData.project_user_id} mentee={menteeData} />}</Container>
  );
}

function MenteePage({ mentee }: { mentee: MenteeData }) {
  const dispatch = useAppDispatch();
  const { project_user_id, my_mentoring_goal, avatar_id, last_active_at, channel_id } = mentee;
  const { record, failure, reload } = useDashboard(String(project_user_id));
  const name = firstNameOf(mentee);
  const openGoals = (route: "PersonalGoals" | "ProgrammeGoals") =>
    navigationRef.navigate(route, { project_user_id, menteeData: mentee });
  return (
    <ScrollPage onReload={() => reload().catch(() => undefined)}>
      <NoteHeader
        accentName={`${Strings.formatString(Strings.DASHBOARDS.OWNER, { name })} `}
        normalName={Strings.MENTOR_DASHBOARD_SCREEN.DASHBOARD}
        userNote={my_mentoring_goal ? `"${my_mentoring_goal}"` : ""}
        profileImageUri={pictureAddress(avatar_id, 500)}
        lastActive={last_active_at && formatTimestampForLastActive(last_active_at)}
      />
      {record ? (
        <Progress name={name} details={record.attributes ?? {}} openGoals={openGoals} />
      ) : failure ? (
        <RetryLine text={Strings.DASHBOARDS.NOT_LOADED} onPress={reload} />
      ) : (
        <DashboardToCome />
      )}
      {channel_id && (record || failure) && (
        <DashBoardButton name={name} handleOnPress={() => dispatch(goToConversation(channel_id))} />
      )}
    </ScrollPage>
  );
}

interface ProgressProps {
  name: string;
  details: Partial<DashboardDetails>;
  openGoals: (route: "PersonalGoals" | "ProgrammeGoals") => void;
}

function Progress({ name, details, openGoals }: ProgressProps) {
  const texts = Strings.DASHBOARD_SCREEN;
  const { graph_tracker, start_date, end_date, current_week, total_number_of_weeks } = details;
  const isOver = hasEnded(end_date);
  const their = <Accent>{Strings.formatString(Strings.DASHBOARDS.OWNER, { name })}</Accent>;
  const tracker = ` ${texts.PERSONAL_GOAL_TRACKER}`;
  const week =
    !!current_week &&
    !!total_number_of_weeks &&
    Strings.formatString(Strings.DASHBOARDS.IN_WEEK_OF, {
      name: <Accent>{name}</Accent>,
      week: <Accent>{current_week}</Accent>,
      total: total_number_of_weeks,
    });
  const { HOW_ARE_YOU_FEELING_ABOUT_PERSONAL_GOAL_TODAY: question, ...popUp } = Strings.GOALS_SCREEN.POP_UP;
  return (
    <>
      <TaskCards details={details} onOpen={openGoals} />
      <Section
        title={
          isOver ? (
            texts.THE_PROJECT_HAS_ENDED
          ) : (
            <>
              {their}
              {texts.TWICE_A_WEEK_CHECK_IN_STREAK}
            </>
          )
        }
      >
        <CheckInCard details={details} />
      </Section>
      <Section title={Strings.formatString(Strings.DASHBOARDS.IS_FEELING, { name: <Accent>{name}</Accent> })}>
        <Text style={typography.body}>{question}</Text>
        <LatestMood mood={latestMood(graph_tracker)} />
      </Section>
      <Section
        title={
          <>
            {their}
            {tracker}
          </>
        }
      >
        <Text style={typography.body}>
          {popUp.EVERY_STEP_IS_PROGRESS_KEEP_TALKING_TO_YOUR_MENTOR_AND_MAKE_EVEN_MORE_PROGRESS}
        </Text>
        <AreaChart moods={graph_tracker} start={start_date} end={end_date} />
      </Section>
      <Section title={isOver ? texts.THE_PROJECT_HAS_ENDED : week}>
        <WeekStreak weeks={details} />
      </Section>
    </>
  );
}

/** The latest mood, from 1 to 5. The keys are timestamps. */
function latestMood(moods: Record<string, number> = {}) {
  const newest = Object.keys(moods).reduce((one, other) => (Number(other) > Number(one) ? other : one), "0");
  return Number(moods[newest]) || 0;
}

const LatestMood = ({ mood }: { mood: number }) => (
  <View style={styles.mood}>
    <Face name="emoticon-confused-outline" />
    <View style={styles.bar}>
      <ProgressBar progress={mood / 5} label={Strings.DASHBOARDS.LATEST_MOOD} color={Colors.DASHBOARD_BTN} />
      {mood > 0 && <View style={[styles.dot, { left: `${Math.min(mood, 5) * 20}%` }]} />}
    </View>
    <Face name="emoticon-happy-outline" />
  </View>
);

const Face = ({ name }: { name: "emoticon-happy-outline" | "emoticon-confused-outline" }) => (
  <Icon set="materialCommunity" name={name} size={32} color={Colors.SUBTITLE_TEXT} />
);

const dotSize = 16;
const styles = StyleSheet.create({
  mood: { flexDirection: "row", alignItems: "center", gap: space.s },
  bar: { flex: 1, justifyContent: "center" },
  dot: {
    position: "absolute",
    width: dotSize,
    height: dotSize,
    marginLeft: -dotSize / 2,
    borderRadius: dotSize / 2,
    backgroundColor: Colors.DASHBOARD_BTN,
  },
});
