import { Container } from "../../components";
import { mentorData } from "../../core/menteeMentor";
import { navigationRef } from "../../core/navigation";
import { membership, updateMMTTypeformSubmitted } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { requestFor } from "../choosing/proposals";
import { HostedForm } from "./HostedForm";
import { responseId } from "./responseId";

/**
 * The quiz for finding mentors. The URL of its last page contains the id of the answers, with which the app loads the
 * matching mentors.
 */
export function MenteeTypeform() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { typeform_link, project_id } = useAppSelector(membership)?.attributes ?? {};
  const showMentors = (respondentId: string) => {
    dispatch(mentorData(true));
    dispatch(updateMMTTypeformSubmitted());
    navigationRef.navigate("MenteeQuestionScreen", { request: requestFor(respondentId, project_id) });
  };
  return (
    <Container>
      <HostedForm
        address={typeform_link}
        label={Strings.HEADER_TEXTS.MENTEE_QUIZ}
        cookies="own site"
        isFinished={({ url }) => responseId(url) !== undefined}
        onFinished={({ url }) => showMentors(responseId(url) ?? "")}
      />
    </Container>
  );
}
