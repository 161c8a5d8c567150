import { useCallback } from "react";
import { Container, Tabs } from "../components";
import { checkData } from "../core/menteeMentor";
import { useHeader, useOnVisit } from "../core/navigation";
import { projectUserId } from "../core/project";
import { useSingleRun } from "../core/running";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { AchievementTabScreen } from "./AchievementTabScreen";
import { downloadCertificate, hasCertificate, isCertificateComing, loadAchievements } from "./data";
import { MessageStreakTabScreen } from "./MessageStreakTabScreen";

/** A mentee's badges and message streak, and the certificate once the programme is completed. */
export function AchievementScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const id = useAppSelector(projectUserId);
  // The drawer keeps this screen mounted, so each visit reloads. In a task of its own, so that the cached badges render
  // first.
  useOnVisit(
    useCallback(
      () =>
        void setTimeout(() => {
          dispatch(loadAchievements());
          dispatch(checkData(false));
        }),
      [dispatch],
    ),
  );
  const [handleFile] = useSingleRun(() => dispatch(downloadCertificate()));
  useHeader({ IconFlag: useAppSelector(hasCertificate), handleFile });
  const { ACHIEVEMENTS, MESSAGE_STREAKS } = Strings.ACHIEVEMENT_SCREEN;
  const { ACHIEVEMENTS_TAB, STREAK_TAB } = Strings.BADGE_VIEWS;
  return (
    <Container fetching={useAppSelector(isCertificateComing)}>
      {id && (
        <Tabs
          tabs={[
            {
              key: "first",
              title: ACHIEVEMENTS,
              label: ACHIEVEMENTS_TAB,
              page: <AchievementTabScreen projectUserId={id} />,
            },
            {
              key: "second",
              title: MESSAGE_STREAKS,
              label: STREAK_TAB,
              page: <MessageStreakTabScreen projectUserId={id} />,
            },
          ]}
        />
      )}
    </Container>
  );
}
