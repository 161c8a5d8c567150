import { memo } from "react";
import { Avatar, ListRow } from "../../components";
import { formatDate } from "../../core/formatting";
import type { Resource } from "../../core/http";
import { useRecord } from "../../core/lists";
import { navigationRef } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import type { Run } from "../records";

export const MentorActivitiesCard = memo(function MentorActivitiesCard({ run }: { run: Resource<Run> }) {
  useLanguage();
  const { activity_id, project_user_id, completed_at = "" } = run.attributes ?? {};
  const activity = useRecord("activities", activity_id)?.attributes;
  const member = useRecord("project_users", project_user_id)?.attributes;
  const {
    first_name = "",
    last_name = "",
    avatar_id,
  } = useRecord("users", member?.user_id)?.attributes ?? {};
  const author = `${first_name} ${last_name.charAt(0)}`.trim();
  return (
    <ListRow
      picture={<Avatar id={avatar_id} />}
      title={activity?.title}
      text={author && `${Strings.ACTIVITIES_SCREEN.BY} ${author}`}
      note={formatDate(completed_at, "LL")}
      onPress={() =>
        navigationRef.navigate("ActivitiesMentorQuestion", { activityId: activity_id, projectUserId: run.id })
      }
    />
  );
});
