import { StyleSheet, Text, View } from "react-native";
import { Avatar, Icon, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface PaneHeaderProps {
  title: string;
  /** Undefined if the user can't go back. */
  onBack: (() => void) | undefined;
  /** The person's picture. Null shows a placeholder, undefined shows none. */
  avatarId?: string | null;
}

/** Header of a page in a pop-up, with the back button. */
export const PaneHeader = ({ title, onBack, avatarId }: PaneHeaderProps) => (
  <View style={styles.row}>
    <Touchable
      aria-label={Strings.APP_NOTICES.SPOKEN.BACK}
      onPress={onBack}
      disabled={!onBack}
      style={styles.back}
    >
      <Icon name="arrow-back" size={24} color={Colors.TITLE_TEXT} />
    </Touchable>
    <Text role="heading" style={[typography.heading, styles.title]}>
      {title}
    </Text>
    {avatarId !== undefined && <Avatar id={avatarId} size={48} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.xs },
  back: { marginLeft: -space.s, alignItems: "center" },
  title: { flex: 1 },
});
