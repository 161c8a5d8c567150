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

/** Ends within two days, or has ended. */
export const endsSoon = ({ attributes }: MenteeRecord) => endsWithinDays(attributes?.ends_on, 2);

export const firstNameOf = (mentee: Partial<Mentee> | undefined) => mentee?.mentee_name?.split(" ")[0] ?? "";

/** Whether the mentor has answered the exit survey. */
export const hasFinishedSurvey = (state: RootState) =>
  membership(state)?.attributes?.mentor_survey_state === "completed";

export const isMatched = (state: RootState) => membership(state)?.attributes?.state === "matched";

export const ownProjectId = (state: RootState) => String(membership(state)?.attributes?.project_id ?? "");

/** Loads the goals of many mentees. Stops when the mentor leaves the screen; the next visit continues. */
const getGoals =
  (mentees: MenteeRecord[]): Thunk<Promise<void>> =>
  (dispatch) =>
    fewAtOnce(mentees, async ({ attributes }) => {
      const id = attributes?.project_user_id;
      if (id && isAtHome()) await dispatch(getPersonalGoal.open(String(id)));
    });

/** Loads the mentees and their goals. Mentors who have finished the exit survey see the farewell first. */
const menteesBy =
  (load: (projectId: string) => Thunk<Promise<unknown>>) =>
  (): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const project = ownProjectId(getState());
    await dispatch(load(project));
    const mentees = rowsOf(getState(), getMentorDashboardDetails, project);
    // The last mentee may have gone: only the membership says that the mentor waits again.
    if (mentees.length === 0 && !isMatched(getState())) return;
    void dispatch(getGoals(mentees));
    await dispatch(getUserDetails());
    if (mentees.length === 0 || !hasFinishedSurvey(getState())) return;
    if (hasSaidGoodbye(getState())) await dispatch(repeatGoodbye());
    else if (isAtHome()) resetStackAndNavigate("GoodByeMentor");
  };
/** `openMentees` loads at a visit, `reloadMentees` on demand. */
export const openMentees = menteesBy(getMentorDashboardDetails.open);
export const reloadMentees = menteesBy(getMentorDashboardDetails);
