/*
 * Shows avatars, pictures, icons and note headers with and without their optional parts. Pictures
 * are given in three forms: a packaged image, a server address and null, the last for a person
 * without a picture. Everything is fixed, so no state is involved.
 */
import { StyleSheet, View } from "react-native";
import { Config } from "../../core/Config";
import { Strings } from "../../core/texts";
import Colors from "../Colors";
import { IconButton } from "../fields/IconButton";
import Images from "../Images";
import { VectorIcon } from "../icons/VectorIcon";
import Picture from "../Picture";
import { Avatar } from "../people/Avatar";
import { NoteHeader } from "../people/NoteHeader";
import { space } from "../spacing";

/**
 * Joined without adding a slash, so the configured base has to end with one. It is worked out
 * once, on import, and used by an avatar, a picture and a note header.
 */
const portrait = `${Config.IMAGE_SERVER_CDN}tavora-assets/upload/portrait-mia.png`;

/**
 * The accented names end in a space because they are separate strings from the text that follows
 * them. The second note header leaves out the note, picture and last activity, to show the
 * shortest form.
 */
export const PeopleSection = () => (
  <View style={styles.column}>
    <View style={styles.row}>
      <Avatar name="Mia" />
      <Avatar name="Amina" address={portrait} size={72} />
      <Picture of={Images.MENTOR} label="Packaged" style={styles.picture} />
      <Picture of={portrait} label="From the server" style={styles.picture} />
      <Picture of={null} label="None yet" style={styles.picture} />
      <VectorIcon iconName="check" iconType="entypo" color={Colors.CHECK_ICON_COLOR} aria-label="tick icon" />
      <VectorIcon iconName="account" iconType="materialCommunity" />
    </View>
    <NoteHeader
      accentName="Mia's "
      normalName={Strings.START_MENTORING_JOURNEY_MESSAGE}
      userNote={`"${Strings.PLACEHOLDERS.REPORT_MESSAGE_SCREEN_PLACEHOLDER}"`}
      profileImageUri={portrait}
      lastActive="5 Mar 2024, 9.30 am"
    />
    <NoteHeader accentName="My " normalName="goals" />
    <IconButton icon="user" placeholder={Strings.PLACEHOLDERS.FIRST_NAME} />
  </View>
);

/**
 * Wrapping lets the row of avatars and icons continue on a new line when the screen is too narrow
 * for them.
 */
const styles = StyleSheet.create({
  picture: { width: 72, height: 72 },
  column: { alignSelf: "stretch", gap: space.l, padding: space.m },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.m },
});
