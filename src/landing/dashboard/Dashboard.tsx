/*
 * Puts together a mentee's home screen from the dashboard record, the certificate and the buddy's
 * cards. The record comes from `useDashboard`, and `load` fetches into the same list, so a reload
 * of the page also refreshes the progress. The state of the exit survey decides whether the
 * certificate is asked for and whether the buddy still gives tips.
 */
import { Text } from "react-native";
import { Container, RetryLine, ScrollPage, typography } from "../../components";
import { useBackPress } from "../../core/navigation";
import { membership, projectUserId } from "../../core/project";
import { type RootState, type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useCertificate } from "../../goals/data";
import { goToConversation } from "../../messaging/data";
import { useHomeReload } from "../home/useHomeReload";
import { getHomePage } from "../project/homePage";
import { DashboardBuddy, PictureReminder } from "./BuddyCards";
import { CertificateBlock } from "./CertificateBlock";
import { DashBoardButton } from "./DashBoardButton";
import { DashboardToCome } from "./DashboardToCome";
import { getDashboardDetails } from "./dashboardDetails";
import { Progress } from "./Progress";
import { useDashboard } from "./useDashboard";

/**
 * The list of dashboards is keyed by strings. `ownDashboard` forms its key in the same way, so
 * both find the same row.
 */
const ownId = (state: RootState) => String(projectUserId(state));

/**
 * Reads the id when it is dispatched, not when the screen is drawn. The promise rejects as soon as
 * one of the two requests fails.
 */
const load = (): Thunk<Promise<unknown>> => (dispatch, getState) =>
  Promise.all([dispatch(getDashboardDetails(ownId(getState()))), dispatch(getHomePage())]);

/** A mentee's home screen in an automated programme: goals, check-ins, badges and finally the certificate. */
export function Dashboard() {
  useLanguage();
  const dispatch = useAppDispatch();
  const id = useAppSelector(ownId);
  const { record, isLoading, failure, reload } = useDashboard(id);
  const homeReload = useHomeReload({ load, offersMatch: true });
  // Block the back button: only screens from before the programme are behind this one.
  useBackPress(() => true);

  // Without a membership this is false, so the mentee counts as not finished.
  const isFinished = useAppSelector(
    (state) => membership(state)?.attributes?.exit_survey_state === "completed",
  );
  // Called at each render, with the condition as its argument, because a hook can't be called
  // conditionally.
  const certificate = useCertificate(isFinished);
  const {
    ALL_YOUR_MENTORING_PROGRAMME_INFORMATION_SITS_HERE_ON_YOUR_DASHBOARD: first,
    YOU_CAN_PROGRESS_THROUGH_EACH_STAGE_AT_YOUR_OWN_PACE_AND_YOUR_MENTOR_WILL_HELP_AND_SUPPORT_YOU_ALONG_THE_WAY:
      second,
    THE_MOST_IMPORTANT_THING_IS_TO_KEEP_TALKING_TO_YOUR_MENTOR: third,
  } = Strings.TAVORA_BUDDY.MENTEE_DASHBOARD;
  // Used in two branches, so the mentor can be reached even if the progress couldn't be loaded. No
  // name is passed, which selects the mentor's label.
  const chat = (
    <DashBoardButton handleOnPress={() => dispatch(goToConversation("mentor", { anew: false }))} />
  );
  // A record wins over a failure: if a reload fails, the known progress stays and no retry line
  // appears. The `key` of the buddy changes when the first record arrives, so React mounts it
  // afresh and drops its local state.
  return (
    <Container>
      <ScrollPage {...homeReload}>
        <Text role="heading" style={typography.title}>
          {Strings.DASHBOARD_SCREEN.DASHBOARD_TITLE}
        </Text>
        <CertificateBlock certificate={certificate} />
        {!isFinished && (
          <DashboardBuddy
            key={record ? "known" : "coming"}
            tips={[first, second, third]}
            onClosed={homeReload.onReload}
          />
        )}
        <PictureReminder />
        {record ? (
          <Progress record={record} isLoading={isLoading}>
            {chat}
          </Progress>
        ) : failure ? (
          <>
            <RetryLine text={Strings.DASHBOARDS.NOT_LOADED} onPress={reload} />
            {chat}
          </>
        ) : (
          <DashboardToCome />
        )}
      </ScrollPage>
    </Container>
  );
}
