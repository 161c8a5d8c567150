import type { ReactNode } from "react";
import { Text } from "react-native";
import { Strong, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import { pressed } from "../../components/MarkedText";
import { Config } from "../../core/Config";
import { mentorData } from "../../core/menteeMentor";
import { navigationRef } from "../../core/navigation";
import { openLink } from "../../core/openLink";
import { greetingName, isAutomated, membership, projectRecord } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { goToConversation } from "../../messaging/data";
import { requestFor } from "../choosing/proposals";
import { isStaffAssigning } from "../topUp";
import { StartButton } from "./StartButton";
import { StartPage } from "./StartPage";

/** Home of mentees without a mentor. Depending on the project they choose one or staff assign one. */
export function TypeformMenteeScreen() {
  return useAppSelector(isStaffAssigning) ? <Waiting /> : <Looking />;
}

function useGreeting(): { title: ReactNode; lead: string[] } {
  const name = useAppSelector(greetingName);
  const project = useAppSelector((state) => projectRecord(state)?.attributes?.display_name);
  const { Header, YOU_HAVE_COMPLETED_YOUR_PROFILE_AND_SET_SET_YOUR_PERSONAL_GOAL } = Strings.MENTEE_TYPEFORM;
  if (!useAppSelector(isAutomated)) {
    return { title: `${Header.HELLO} ${name}!`, lead: [`${Header.WELCOME} ${project ?? ""}`] };
  }
  const { WELL_DONE } = Strings.DASHBOARD_SCREEN.ONBOARDING_SCREEN;
  const title = (
    <>
      {Strings.formatString(WELL_DONE, { name })}
      <Text style={typography.heading}>
        {" - "}
        {YOU_HAVE_COMPLETED_YOUR_PROFILE_AND_SET_SET_YOUR_PERSONAL_GOAL}
      </Text>
    </>
  );
  return { title, lead: [] };
}

function Looking() {
  const { title, lead } = useGreeting();
  const automated = useAppSelector(isAutomated);
  return (
    <StartPage
      title={title}
      lead={lead}
      picture={Images.MMT}
      pictureLabel={Strings.MATCHING_NOTICES.SPOKEN.MENTEE_LANDING_PAGE}
      lines={[
        automated ? Strings.PROFILE_BUILDER_SLIDER.NOW_LETS_CHOOSE_A_MENTOR : Strings.MENTEE_TYPEFORM.FOOTER,
      ]}
    >
      {automated ? <SearchButton /> : <QuizButtons />}
    </StartPage>
  );
}

function SearchButton() {
  return (
    <StartButton color={Colors.LOGO} onPress={() => navigationRef.navigate("MentorFilterScreen")}>
      {Strings.MENTEE_TYPEFORM.FIND_MY_MENTOR_NOW}
    </StartButton>
  );
}

/** The quiz comes first. Once it is answered, the matching mentors can be opened. */
function QuizButtons() {
  const dispatch = useAppDispatch();
  const member = useAppSelector(membership)?.attributes;
  const { FIND_MENTOR, FIND_MY_MENTOR_NOW, RE_SUBMIT_FORM } = Strings.MENTEE_TYPEFORM;
  const isAnswered = member?.["is_mentee_response_available?"] === true;
  const showMentors = () => {
    if (!member?.mentee_typeform_id) return;
    dispatch(mentorData(true));
    navigationRef.navigate("MenteeQuestionScreen", {
      request: requestFor(member.mentee_typeform_id, member.project_id),
    });
  };
  return (
    <>
      {isAnswered && (
        <StartButton color={Colors.LIGHT_BLUE} onPress={showMentors}>
          {FIND_MY_MENTOR_NOW}
        </StartButton>
      )}
      <StartButton color={Colors.CALL_END_BG} onPress={() => navigationRef.navigate("MenteeTypeform")}>
        {isAnswered ? RE_SUBMIT_FORM : FIND_MENTOR}
      </StartButton>
    </>
  );
}

/** Shown while staff assign a mentor. Questions go to the support team. */
function Waiting() {
  const dispatch = useAppDispatch();
  const { title, lead } = useGreeting();
  const words = Strings.MENTEE_TYPEFORM;
  const address = Config.SUPPORT_EMAIL;
  return (
    <StartPage
      title={title}
      lead={lead}
      lines={[
        <Strong key="step">{words.YOURE_ONE_STEP_CLOSER_TO_STARTING_YOUR_MENTORSHIP_JOURNEY}</Strong>,
        words.OUR_TEAM_IS_CURRENTLY_REVIEWING_YOUR_INFORMATION_A_MENTOR_WILL_BE_ASSIGNED_TO_YOU_SHORTLY_AND_YOULL_RECEIVE_AN_UPDATE_ONCE_THE_MATCH_IS_CONFIRMED,
        <Text key="support">
          {words.IF_YOU_HAVE_ANY_DOUBTS_PLEASE_REACH_OUT_TO_US_USING_THE_SUPPORT_TEAM_CHAT_OR_CONTACT_US_AT}{" "}
          <Text {...pressed(() => dispatch(openLink(`mailto:${address}`)))} style={{ color: Colors.LINK }}>
            {address}
          </Text>{" "}
          {words.FOR_SUPPORT_FINDING_YOUR_MENTOR}
        </Text>,
      ]}
    >
      <StartButton color={Colors.LOGO} onPress={() => dispatch(goToConversation("support", { anew: true }))}>
        {Strings.DRAWER_HEADINGS.SUPPORT_TEAM}
      </StartButton>
    </StartPage>
  );
}
