import { Container, PagedList } from "../../components";
import { useList } from "../../core/lists";
import { isMentee } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { reloadProject } from "../../messaging/data";
import { ActivitiesCard } from "./ActivitiesCard";
import {
  getMenteeActivities,
  getProjectUserActivities,
  getProjectUserActivitiesMentor,
  reloadActivities,
} from "./activities";
import { MentorActivitiesCard } from "./MentorActivitiesCard";

/** A mentee's activities or, for mentors, the ones that their mentees have finished. */
export function ActivitiesScreen() {
  useLanguage();
  return <Container>{useAppSelector(isMentee) ? <OwnActivities /> : <ActivitiesToReview />}</Container>;
}

function OwnActivities() {
  const dispatch = useAppDispatch();
  const activities = useList(getMenteeActivities);
  const runs = useList(getProjectUserActivities);
  // Waits for both lists: the runs decide which button an activity has.
  const list = {
    ...activities,
    rows: runs.isKnown ? activities.rows : [],
    isKnown: activities.isKnown && runs.isKnown,
    load: activities.load ?? runs.load,
    failure: activities.failure ?? runs.failure,
    reload: () => dispatch(reloadActivities()),
  };
  const { NO_ACTIVITIES_ASSIGNED_YET, ASSIGNED_ACTIVITIES } = Strings.ACTIVITIES_SCREEN;
  return (
    <PagedList
      list={list}
      onReload={() => dispatch(reloadProject(reloadActivities()))}
      emptyTitle={NO_ACTIVITIES_ASSIGNED_YET}
      emptyText={ASSIGNED_ACTIVITIES}
      renderItem={({ item: { attributes } }) => {
        const id = attributes?.activity_id;
        const run = runs.rows.find((row) => row.attributes?.activity_id === id);
        return <ActivitiesCard id={id} run={run?.attributes} />;
      }}
    />
  );
}

function ActivitiesToReview() {
  const dispatch = useAppDispatch();
  const runs = useList(getProjectUserActivitiesMentor);
  return (
    <PagedList
      list={runs}
      onReload={() => dispatch(reloadProject(getProjectUserActivitiesMentor()))}
      emptyText={Strings.ACTIVITIES_SCREEN.NO_RECORD_FOUND}
      renderItem={({ item }) => <MentorActivitiesCard run={item} />}
    />
  );
}
