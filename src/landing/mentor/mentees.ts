import type { Resource } from "../../core/http";
import { rowsOf } from "../../core/lists";
import { resetStackAndNavigate } from "../../core/navigation";
import { endsWithinDays } from "../../core/programmeDates";
import { getUserDetails, membership } from "../../core/project";
import { fewAtOnce } from "../../core/running";
import type { RootState, Thunk } from "../../core/state";
import { getPersonalGoal } from "../../goals/data";
import { isAtHome } from "../home/isAtHome";
import type { Mentee } from "../records";
import { getMentorDashboardDetails } from "./dashboardRecords";
import { hasSaidGoodbye, repeatGoodbye } from "./goodbye";

export type MenteeRecord = Resource<Mentee>;

/** Today, tomorrow or the day after, or over already: time for the wrap-up. */
export const endsSoon = ({ attributes }: MenteeRecord) => endsWithinDays(attributes?.ends_on, 2);

export const firstNameOf = (mentee: Partial<Mentee> | undefined) => mentee?.mentee_name?.split(" ")[0] ?? "";

/** The mentor has answered the exit questionnaire. */
export const hasFinishedSurvey = (state: RootState) =>
  membership(state)?.attributes?.mentor_survey_state === "completed";

export const ownProjectId = (state: RootState) => String(membership(state)?.attributes?.project_id ?? "");

/** A mentor may have hundreds of mentees. Who leaves them needs no more goals, and asks again on coming back. */
const getGoals =
  (mentees: MenteeRecord[]): Thunk<Promise<void>> =>
  (dispatch) =>
    fewAtOnce(mentees, async ({ attributes }) => {
      const id = attributes?.project_user_id;
      if (id && isAtHome()) await dispatch(getPersonalGoal.open(String(id)));
    });

/** The mentor's mentees with their goals. Whoever has finished is first led to the farewell. */
const menteesBy =
  (load: (projectId: string) => Thunk<Promise<unknown>>) =>
  (): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const project = ownProjectId(getState());
    await dispatch(load(project));
    const mentees = rowsOf(getState(), getMentorDashboardDetails, project);
    if (mentees.length === 0) return;
    void dispatch(getGoals(mentees));
    await dispatch(getUserDetails());
    if (!hasFinishedSurvey(getState())) return;
    if (hasSaidGoodbye(getState())) await dispatch(repeatGoodbye());
    else if (isAtHome()) resetStackAndNavigate("GoodByeMentor");
  };
/** For whoever comes to them, and for whoever asks for them anew. */
export const openMentees = menteesBy(getMentorDashboardDetails.open);
export const reloadMentees = menteesBy(getMentorDashboardDetails);
