import { useCallback, useState } from "react";
import { Container, type Tab, Tabs, WhenLoaded } from "../../components";
import { isOnline } from "../../core/connectivity";
import { firstRecord } from "../../core/http";
import { useBackPress, useHeader, useParams } from "../../core/navigation";
import { goHome } from "../../core/project";
import { type Thunk, useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { channelsUser, closeChannel, learnMembers } from "../../messaging/data";
import { AskTheGuru } from "./AskTheGuru";
import { activeExperts, expertWord } from "./expertSettings";
import { FeaturedGuru } from "./FeaturedGuru";
import { HoldingPage } from "./HoldingPage";
import { useExperts } from "./useExperts";

export interface AskParams {
  /** The project's word for an expert. */
  expertTitle: string;
}

export function AskTheGuruScreen() {
  useLanguage();
  const { settings, isLoading, load } = useExperts();
  const { ASK_THE, FEATURED, GRADUATE } = Strings.ASK_THE_GURU_SCREEN;
  const { expertTitle = expertWord(settings) || GRADUATE } = useParams<"AskTheGuruScreen">();
  const [expert] = activeExperts(settings);
  const page = firstRecord(settings)?.attributes;
  const canAsk = expert !== undefined || page?.holding_text_enabled === true;
  const tab = (key: "first" | "second", words: string, content: Tab<string>["page"]) => {
    const title = `${words} ${expertTitle}`;
    return { key, title, label: Strings.formatString(Strings.KNOWLEDGE.TAB, { title }), page: content };
  };
  const tabs = [
    tab(
      "first",
      ASK_THE,
      expert ? <AskTheGuru expert={expert} asking={page ?? {}} /> : <HoldingPage {...page} />,
    ),
    tab("second", FEATURED, <FeaturedGuru settings={settings} expertTitle={expertTitle} />),
  ];
  const [open, setOpen] = useState<"first" | "second">("first");
  useLeavingHome((canAsk ? tabs.find(({ key }) => key === open) : tabs[1])?.title);
  return (
    <Container>
      <WhenLoaded ready={settings !== null} busy={isLoading} failed onRetry={load}>
        {canAsk ? <Tabs tabs={tabs} open={open} onOpen={setOpen} /> : tabs[1]?.page}
      </WhenLoaded>
    </Container>
  );
}

/** Home shows which conversations have new messages. */
const learnOfConversations = (): Thunk => (dispatch, getState) => {
  if (!isOnline(getState())) return;
  dispatch(learnMembers());
  dispatch(channelsUser());
};

/** Going back leads home, as the screen below may show a conversation that was closed. */
function useLeavingHome(title: string | undefined) {
  const dispatch = useAppDispatch();
  const leave = useCallback(() => {
    dispatch(closeChannel());
    dispatch(learnOfConversations());
    dispatch(goHome(undefined, { anew: false }));
  }, [dispatch]);
  useHeader({ title, updateLandingPage: leave });
  useBackPress(() => {
    leave();
    return true;
  });
}
