import type { ComponentProps } from "react";
import { BottomAction, Container, MomentPage } from "../../components";
import { navigationRef } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import { useHomeReload } from "../../landing/data";

interface ExitStartProps extends Pick<ComponentProps<typeof MomentPage>, "title" | "picture" | "lines"> {
  /** Address of the survey. */
  address?: string;
  /** Who answers the survey. */
  by: "fromExit" | "fromMentorExit";
  /** Also reload when the page opens. */
  atOnce?: boolean;
}

/** Home page for users who still have to answer the exit survey. */
export function ExitStart({ address, by, atOnce, ...page }: ExitStartProps) {
  useLanguage();
  return (
    <Container>
      <MomentPage
        {...page}
        {...useHomeReload({ load: null, atOnce })}
        foot={
          <BottomAction onPress={() => openExitQuestionnaire(address, by)}>
            {Strings.OFF_BOARDING_SCREEN.EXIT_QUESTIONNAIRE}
          </BottomAction>
        }
      />
    </Container>
  );
}

/** The survey screen itself navigates on after the survey. */
export const openExitQuestionnaire = (surveyUrl: string | undefined, by: ExitStartProps["by"]) =>
  navigationRef.navigate("SurveyTypeform", { surveyUrl, screenKey: "survey", [by]: true });
