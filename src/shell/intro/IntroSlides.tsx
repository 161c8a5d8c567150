import { useState } from "react";
import { Container, OnboardingScreen } from "../../components";
import { capitalizeFirstLetter } from "../../core/formatting";
import { useIsHere } from "../../core/navigation";
import { person, projectRecord } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { finishIntro } from "./introSeen";
import { menteeSlides, mentorSlides } from "./slides";

/** Onboarding, shown once to new users of automated projects. */
function IntroSlides({ slidesFor }: { slidesFor: typeof menteeSlides }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const name = useAppSelector((state) => capitalizeFirstLetter(person(state)?.attributes?.first_name) ?? "");
  const projectName = useAppSelector((state) => projectRecord(state)?.attributes?.display_name ?? "");
  const [isLeaving, setLeaving] = useState(false);
  const leave = () => {
    if (isLeaving) return;
    setLeaving(true);
    dispatch(finishIntro(isHere));
  };
  return (
    <Container fetching={isLeaving}>
      <OnboardingScreen
        onboardingData={slidesFor({ name, projectName })}
        endSlideTitle={Strings.ONBOARDING_SCREEN.GOT_IT}
        handleEndPress={leave}
      />
    </Container>
  );
}

export const NewUserSlider = () => <IntroSlides slidesFor={menteeSlides} />;
export const NewMentorUserSlider = () => <IntroSlides slidesFor={mentorSlides} />;
