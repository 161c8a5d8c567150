import type { ComponentProps } from "react";
import { BottomAction, Container, MomentPage } from "../../components";
import { navigationRef } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import { useHomeReload } from "../../landing/data";

interface ExitStartProps extends Pick<ComponentProps<typeof MomentPage>, "title" | "picture" | "lines"> {
  /** Of the questionnaire. */
  address?: string;
  /** Who fills it in. */
  by: "fromExit" | "fromMentorExit";
  /** Also loads as soon as it appears. */
  atOnce?: boolean;
}

/** Home, for whoever has the last questionnaire of the programme ahead. */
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

/** The survey leads on by itself, by what has come of it. */
export const openExitQuestionnaire = (surveyUrl: string | undefined, by: ExitStartProps["by"]) =>
  navigationRef.navigate("SurveyTypeform", { surveyUrl, screenKey: "survey", [by]: true });
