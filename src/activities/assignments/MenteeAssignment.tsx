import { memo } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Icon, ListRow, Touchable } from "../../components";
import Colors from "../../components/Colors";
import { saveAttachment } from "../../core/device";
import { formatDate } from "../../core/formatting";
import type { Resource } from "../../core/http";
import { useRecord } from "../../core/lists";
import { useSingleRun } from "../../core/running";
import { Strings, useLanguage } from "../../core/texts";
import type { Assignment } from "../records";
import { fileIcon } from "./fileIcon";

interface MenteeAssignmentProps {
  assignment: Resource<Assignment>;
  /** For staff, who see the files of several mentees. */
  showsAuthor: boolean;
}

/** A file that was handed in, with a button to save it to this phone. */
export const MenteeAssignment = memo(function MenteeAssignment({
  assignment: { attributes = {}, relationships },
  showsAuthor,
}: MenteeAssignmentProps) {
  useLanguage();
  const { attachment_filename = "", attachment_content_type, created_at = "" } = attributes;
  const link = relationships?.project_user?.data;
  const member = useRecord("project_users", Array.isArray(link) ? undefined : link?.id);
  const author = useRecord("users", member?.attributes?.user_id)?.attributes?.full_name;
  const [download, busy] = useSingleRun(() => saveAttachment(attributes));
  const [icon, spoken] = fileIcon(attachment_content_type);
  return (
    <ListRow
      picture={
        <View style={styles.icon}>
          <Icon set="awesome" name={icon} size={32} color={Colors.SUBTITLE_TEXT} aria-label={spoken} />
        </View>
      }
      title={attachment_filename}
      text={showsAuthor && author ? `${Strings.ASSIGNMENT_SCREEN.BY} ${author}` : undefined}
      note={formatDate(created_at, "MMMM D, YYYY")}
      end={
        <Touchable
          aria-label={`${Strings.ASSIGNMENT_SCREEN.DOWNLOAD}: ${attachment_filename}`}
          aria-busy={busy}
          onPress={() => download()}
          style={styles.button}
        >
          {busy ? (
            <ActivityIndicator color={Colors.BLACK} />
          ) : (
            <Icon name="cloud-download-outline" size={30} color={Colors.BLACK} />
          )}
        </Touchable>
      }
    />
  );
});

const styles = StyleSheet.create({
  icon: { width: 40, alignItems: "center" },
  button: { alignItems: "center" },
});
