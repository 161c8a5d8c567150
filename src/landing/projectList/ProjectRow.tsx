import { StyleSheet, Text, View } from "react-native";
import { inkOn, ListRow, typography } from "../../components";
import Colors from "../../components/Colors";
import { isOnline } from "../../core/connectivity";
import { useRecord } from "../../core/lists";
import { showToast } from "../../core/messages";
import { isMultilingual, type ProjectRecord, switchProject } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";

export function ProjectRow({ project }: { project: ProjectRecord }) {
  const isEnglish = useLanguage() === "en";
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const hasWelshNames = useAppSelector(isMultilingual);
  const { display_name = "", welsh_project_name, partner_id } = project.attributes ?? {};
  const partner = useRecord("partners", partner_id)?.attributes;
  const name = (!isEnglish && hasWelshNames && welsh_project_name) || display_name;
  const color = partner?.primary_color || Colors.LOGO;
  const [choose] = useSingleRun(() =>
    online ? dispatch(switchProject(project)) : showToast(Strings.PROJECT_LIST_SCREEN.TOAST_MESSAGE),
  );
  return (
    <ListRow
      picture={
        <View style={[styles.mark, { backgroundColor: color }]}>
          <Text allowFontScaling={false} style={[typography.heading, { color: inkOn(color) }]}>
            {name.charAt(0)}
          </Text>
        </View>
      }
      title={[partner?.name, name].filter(Boolean).join(": ")}
      onPress={choose}
    />
  );
}

const styles = StyleSheet.create({
  mark: { width: 45, height: 45, borderRadius: 23, alignItems: "center", justifyContent: "center" },
});
