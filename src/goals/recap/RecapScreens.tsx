import { useCallback, useEffect, useState } from "react";
import { Container } from "../../components";
import type { Resource } from "../../core/http";
import { useBackPress, useHeader, useIsHere, useParams } from "../../core/navigation";
import { goHome } from "../../core/project";
import { briefly } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { useLanguage } from "../../core/texts";
import { updateMentorMenteeDashboardButtons } from "../../landing/data";
import { goOnWithFarewell, keepFarewellPlace } from "../farewell/farewellPlace";
import type { Mentee } from "../records";
import { RecapScreenOne } from "./RecapScreenOne";
import { RecapScreenThree } from "./RecapScreenThree";
import { RecapScreenTwo } from "./RecapScreenTwo";

const panes = ["RecapScreenOne", "RecapScreenTwo", "RecapScreenThree"] as const;

export interface RecapParams {
  /** The page to start with. By default the first. */
  currentScreen: (typeof panes)[number];
  /** Set when a mentor views a mentee's recap. */
  menteeDetails: Resource<Mentee>;
}

/** The recap at the end of a mentorship, in three pages. Starts afresh for each entry. */
export const RecapScreens = () => <Recap key={useParams<"RecapScreenStack">().currentScreen} />;

function Recap() {
  useLanguage();
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const { currentScreen = "RecapScreenOne", menteeDetails } = useParams<"RecapScreenStack">();
  const mentee = menteeDetails?.attributes;
  const entry = Math.max(0, panes.indexOf(currentScreen));
  const [place, setPlace] = useState(entry);

  useEffect(() => {
    if (!mentee) dispatch(keepFarewellPlace("RecapScreenStack"));
  }, [dispatch, mentee]);

  const back = useCallback(() => {
    if (place !== entry) setPlace(place - 1);
    else if (mentee) dispatch(goHome({}, { anew: true }));
  }, [dispatch, place, entry, mentee]);
  useBackPress(() => {
    back();
    return true;
  });
  // On the first page, mentees can't go back: they must finish the farewell.
  useHeader({ handleBackButtonNavigation: place > entry || mentee ? back : undefined });

  const finish = async (isSent: boolean) => {
    if (!mentee) return dispatch(goOnWithFarewell("GoodByeMentee"));
    // Wait briefly, because the dashboard loads this state when it opens. After a failure its buttons just stay
    // highlighted.
    if (isSent) {
      const told = dispatch(updateMentorMenteeDashboardButtons(mentee.project_user_id ?? ""));
      await briefly(told).catch(() => undefined);
    }
    if (isHere()) dispatch(goHome({}, { anew: true }));
  };
  return (
    <Container>
      {place === 0 && <RecapScreenOne onNext={() => setPlace(1)} />}
      {place === 1 && <RecapScreenTwo mentee={mentee} onNext={() => setPlace(2)} />}
      {place === 2 && <RecapScreenThree mentee={mentee} onDone={finish} />}
    </Container>
  );
}
