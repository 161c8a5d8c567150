import { Text, View } from "react-native";
import { typography } from "../../components";
import { bilingualLabel } from "../../core/formatting";
import { navigationRef, useParams } from "../../core/navigation";
import { isMultilingual } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { MentorPage } from "../choosing/MentorPage";
import { projectMatch } from "../choosing/match";
import { Points } from "../Points";
import { topicTitles } from "./useFilterSections";

/** A mentor's profile in an automated programme. */
export function MentorFilterDetailsScreen() {
  const dispatch = useAppDispatch();
  const inBoth = useAppSelector(isMultilingual);
  const { mentor: about = {} } = useParams<"MentorFilterDetailsScreen">();
  const { mentor_id, display_name } = about;
  const titles = topicTitles();
  const topics: [title: string, labels: string[] | undefined][] = [
    [titles.position, about.mentor_type],
    [titles.subjects, about.subject_studied],
    [titles.sector, about.employment_sector],
    [titles.interests, about.interests],
  ];
  return (
    <MentorPage
      mentor={{ ...about, position: about.mentor_type?.[0] }}
      onBack={() => navigationRef.navigate("MentorFilterScreen")}
      onConfirm={async () => mentor_id && dispatch(projectMatch({ mentor_id, display_name }))}
    >
      {topics.map(
        ([title, labels]) =>
          !!labels?.length && (
            <View key={title}>
              <Text style={typography.strong}>{title}</Text>
              <Points plain of={labels.map((label) => bilingualLabel(label, inBoth))} />
            </View>
          ),
      )}
    </MentorPage>
  );
}
