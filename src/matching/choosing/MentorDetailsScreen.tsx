import { useEffect, useState } from "react";
import { WhenLoaded } from "../../components";
import { titleGiven } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { navigationRef, useParams } from "../../core/navigation";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import type { ProposedMentor } from "../records";
import { Compatibility } from "./Compatibility";
import { MentorPage } from "./MentorPage";
import { projectMatch } from "./match";
import { postMentorFile, refreshProposals, wordsIfTooEarly } from "./proposals";

export function MentorDetailsScreen() {
  const dispatch = useAppDispatch();
  const { mentorId = "" } = useParams<"MentorDetailsScreen">();
  const [mentor, setMentor] = useState<ProposedMentor>();
  const [failure, setFailure] = useState<string | boolean>(false);
  const [load, loading] = useSingleRun(() =>
    dispatch(postMentorFile(mentorId)).then(setMentor, (reason) =>
      setFailure(wordsIfTooEarly(reason) ?? titleGiven(reason) ?? true),
    ),
  );
  useEffect(load, [load]);

  const leave = async ({ isMatching }: { isMatching: boolean }) => {
    dispatch(errorHandler());
    navigationRef.navigate("MenteeQuestionScreen");
    // Not while matching: the chosen mentor is no longer on the list and would be reported as unavailable.
    if (!isMatching) await dispatch(refreshProposals(mentorId)).catch(() => undefined);
  };
  const choose = () => dispatch(projectMatch({ mentor_id: mentorId, display_name: mentor?.display_name }));
  return (
    <MentorPage mentor={mentor} onBack={leave} onConfirm={choose}>
      {mentor ? (
        <Compatibility mentor={mentor} />
      ) : (
        <WhenLoaded ready={false} busy={loading || !failure} failed={failure} onRetry={load} />
      )}
    </MentorPage>
  );
}
