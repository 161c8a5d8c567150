import { useCallback, useEffect, useState } from "react";
import { Container, Tabs } from "../../components";
import { emitter } from "../../core/events";
import { useHeader } from "../../core/navigation";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { isStaff, rights } from "../rights";
import { openEditor } from "../ways";
import { Threads } from "./Threads";
import { Topics } from "./Topics";
import { useThreadChoice } from "./useThreadChoice";

/** The forum's start page, with tabs for topics and threads. */
export function CommunitiesScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState<"topics" | "threads">("topics");
  const chooser = useThreadChoice();
  const { reset } = chooser;
  useEffect(() => emitter.on("forumVisited", reset), [reset]);
  useEffect(() => {
    if (tab === "topics") reset();
  }, [tab, reset]);

  const isAdmin = rights.addTopic.offered(useAppSelector(isStaff));
  const addTopic = useCallback(() => dispatch(openEditor("addTopic")), [dispatch]);
  useHeader({ addTopic, isAdmin, onTopic: tab === "topics" });

  const { TOPIC, THREADS } = Strings.COMMUNITIES_SCREEN;
  const { TOPICS_TAB, THREADS_TAB } = Strings.FORUM;
  return (
    <Container>
      <Tabs
        open={tab}
        onOpen={setTab}
        tabs={[
          { key: "topics", title: TOPIC, label: TOPICS_TAB, icon: "briefcase-plus", page: <Topics /> },
          {
            key: "threads",
            title: THREADS,
            label: THREADS_TAB,
            icon: "comment-processing-outline",
            page: <Threads chooser={chooser} />,
          },
        ]}
      />
    </Container>
  );
}
