import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Card, MainButton, NoteHeader, OutlinedButton, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { pictureAddress } from "../../core/device";
import { formatTimestampForLastActive } from "../../core/formatting";
import { useRecord } from "../../core/lists";
import { navigationRef } from "../../core/navigation";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useToday } from "../../core/useToday";
import { goToConversation } from "../../messaging/data";
import { endsSoon, firstNameOf, hasFinishedSurvey, type MenteeRecord } from "./mentees";

/** A mentee on the mentor's dashboard, with the actions that are available now. */
export const MenteeCard = memo(function MenteeCard({ mentee }: { mentee: MenteeRecord }) {
  useLanguage();
  useToday();
  const { attributes = {} } = mentee;
  const { project_user_id, avatar_id, last_active_at, channel_id } = attributes;
  const dispatch = useAppDispatch();
  const owner = useRecord("project_users", project_user_id);
  const my_mentoring_goal = owner?.attributes?.my_mentoring_goal || null;
  const withGoal = { ...mentee, attributes: { ...attributes, my_mentoring_goal } };
  const { RECOMMENDED_ACTIONS, VIEW_DASHBOARD, SEND_MESSAGE } = Strings.DASHBOARD_SCREEN.MENTOR;
  const openDashboard = () =>
    navigationRef.navigate("MenteeDetailsDashboard", { menteeData: withGoal.attributes });
  return (
    <Card>
      <NoteHeader
        normalName={firstNameOf(attributes)}
        userNote={my_mentoring_goal ? `"${my_mentoring_goal}"` : ""}
        profileImageUri={pictureAddress(avatar_id, 500)}
        lastActive={last_active_at && formatTimestampForLastActive(last_active_at)}
      />
      <Text style={typography.strong}>{RECOMMENDED_ACTIONS}</Text>
      <View style={styles.actions}>
        <OutlinedButton onPress={openDashboard} style={styles.action}>
          {VIEW_DASHBOARD}
        </OutlinedButton>
        {channel_id && (
          <OutlinedButton onPress={() => dispatch(goToConversation(channel_id))} style={styles.action}>
            {SEND_MESSAGE}
          </OutlinedButton>
        )}
      </View>
      {endsSoon(mentee) && <WrapUp mentee={withGoal} />}
    </Card>
  );
});

/**
 * Shown in the last days of a mentee's programme. The buttons are highlighted until the mentor has sent the last
 * message.
 */
function WrapUp({ mentee }: { mentee: MenteeRecord }) {
  const isMentorExitSurveyCompleted = useAppSelector(hasFinishedSurvey);
  const { VIEW_WRAP_UP, VIEW_MENTORING_JOURNEY_RESULTS } = Strings.DASHBOARD_SCREEN.MENTOR;
  const isDone = mentee.attributes?.view_wrap_up === true;
  const open = (currentScreen: "RecapScreenTwo" | "RecapScreenThree") => () =>
    navigationRef.navigate("RecapScreenStack", {
      currentScreen,
      isMentor: true,
      menteeDetails: mentee,
      isMentorExitSurveyCompleted,
    });
  const Action = isDone ? OutlinedButton : Highlighted;
  return (
    <View style={styles.actions}>
      <Action onPress={open("RecapScreenTwo")} style={styles.action}>
        {VIEW_WRAP_UP}
      </Action>
      <Action onPress={open("RecapScreenThree")} style={styles.action}>
        {VIEW_MENTORING_JOURNEY_RESULTS}
      </Action>
    </View>
  );
}

const Highlighted = (props: Parameters<typeof MainButton>[0]) => (
  <MainButton color={Colors.LOGO} {...props} />
);

const styles = StyleSheet.create({
  actions: { flexDirection: "row", flexWrap: "wrap", gap: space.s },
  // Side by side if the text fits, otherwise stacked.
  action: { flexGrow: 1, flexShrink: 1, maxWidth: "100%", paddingHorizontal: space.s },
});
