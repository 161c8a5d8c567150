import { startTransition, useCallback, useEffect, useState } from "react";
import { Text } from "react-native";
import {
  Container,
  Placeholder,
  Placeholders,
  RetryLine,
  radius,
  ScrollPage,
  Section,
  typography,
} from "../../components";
import { isOnline } from "../../core/connectivity";
import { useList } from "../../core/lists";
import { useOnVisit } from "../../core/navigation";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useCertificate } from "../../goals/data";
import { channelItems } from "../../messaging/data";
import { DashboardBuddy } from "../dashboard/BuddyCards";
import { CertificateBlock } from "../dashboard/CertificateBlock";
import { useHomeReload } from "../home/useHomeReload";
import { getMentorDashboardDetails } from "./dashboardRecords";
import { hasSaidGoodbye } from "./goodbye";
import { MenteeCard } from "./MenteeCard";
import {
  endsSoon,
  hasFinishedSurvey,
  isMatched,
  type MenteeRecord,
  openMentees,
  ownProjectId,
  reloadMentees,
} from "./mentees";
import { WaitingPanel } from "./WaitingPanel";

/** Home screen of mentors in automated projects: their mentees, or a waiting message. */
export function MentorDashboard() {
  useLanguage();
  const dispatch = useAppDispatch();
  const reload = useHomeReload({ load: reloadMentees });
  // The number of conversations changes with a new match.
  const conversations = useAppSelector((state) => channelItems(state)?.length);
  // The mentees' goals follow their list, which may have failed while offline.
  const online = useAppSelector(isOnline);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reload when one of these changes
  const load = useCallback(
    () => void dispatch(openMentees()).catch(() => undefined),
    [dispatch, conversations, online],
  );
  useOnVisit(load);
  const matched = useAppSelector(isMatched);
  return <Container>{matched ? <Mentees reload={reload} /> : <WaitingPanel {...reload} />}</Container>;
}

function Mentees({ reload }: { reload: ReturnType<typeof useHomeReload> }) {
  const mentees = useList(getMentorDashboardDetails, useAppSelector(ownProjectId));
  const isFinished = useAppSelector(hasFinishedSurvey);
  const hasLeft = useAppSelector(hasSaidGoodbye);
  const certificate = useCertificate(isFinished && hasLeft);
  const ending = mentees.rows.filter(endsSoon);
  const others = mentees.rows.filter((mentee) => !endsSoon(mentee));
  const hasWrapUps = ending.some(({ attributes }) => attributes?.view_wrap_up !== true);
  const { DASHBOARD_TITLE, MY_MENTEES, MENTEES_RELEASING } = Strings.MENTOR_DASHBOARD_SCREEN;
  const tip =
    Strings.TAVORA_BUDDY.MENTOR_DASHBOARD
      .CLICK_ON_THE_ORANGE_BUTTONS_BELOW_TO_SUPPORT_YOUR_MENTEE_THROUGH_THEIR_MENTORING_JOURNEY_RESULTS_AND_THE_PROJECT_ENDING;
  return (
    <ScrollPage {...reload}>
      <Text role="heading" style={typography.title}>
        {DASHBOARD_TITLE}
      </Text>
      <CertificateBlock certificate={certificate} />
      {isFinished && hasWrapUps && !certificate.image && !certificate.isLoading && (
        <DashboardBuddy tips={[tip]} onClosed={reload.onReload} />
      )}
      {!mentees.isKnown &&
        (mentees.failure ? (
          <RetryLine text={Strings.DASHBOARDS.MENTEES_NOT_LOADED} onPress={mentees.reload} />
        ) : (
          <MenteesToCome />
        ))}
      <MenteeCards title={MY_MENTEES} mentees={others} />
      <MenteeCards title={MENTEES_RELEASING} mentees={ending} />
    </ScrollPage>
  );
}

function MenteeCards({ title, mentees }: { title: string; mentees: MenteeRecord[] }) {
  const shown = useGrowing(mentees.length);
  return (
    mentees.length > 0 && (
      <Section title={title}>
        {mentees.slice(0, shown).map((mentee) => (
          <MenteeCard key={mentee.id} mentee={mentee} />
        ))}
      </Section>
    )
  );
}

const cardsAtOnce = 10;

/** Number of cards to render. Grows in steps, so that the screen stays responsive with many mentees. */
function useGrowing(all: number): number {
  const [shown, setShown] = useState(cardsAtOnce);
  useEffect(() => {
    if (shown >= all) return;
    const timer = setTimeout(() => startTransition(() => setShown(shown + cardsAtOnce)), 50);
    return () => clearTimeout(timer);
  }, [all, shown]);
  return shown;
}

const MenteesToCome = () => (
  <Placeholders>
    <Placeholder height={240} corner={radius.l} />
  </Placeholders>
);
