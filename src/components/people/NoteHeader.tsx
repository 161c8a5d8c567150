import { StyleSheet, Text, View } from "react-native";
import { fontMaker } from "../../core/formatting";
import Colors, { withAlpha } from "../Colors";
import { Accent } from "../Emphasis";
import { useLargeLetters } from "../largeLetters";
import { space } from "../spacing";
import { Avatar } from "./Avatar";

interface NoteHeaderProps {
  accentName?: string;
  normalName?: string;
  userNote?: string;
  profileImageUri?: string;
  /** Empty until it is known. The line keeps its space, to avoid a layout shift. */
  lastActive?: string;
  titleFont?: number;
}

/** Header of a person's page: name, picture, note and last activity. */
export function NoteHeader({
  accentName = "",
  normalName = "",
  userNote = "",
  profileImageUri,
  lastActive,
  titleFont = 20,
}: NoteHeaderProps) {
  const isLarge = useLargeLetters();
  const seen = `Last active: ${lastActive}`;
  return (
    <View>
      <Text
        role="heading"
        aria-label={`${accentName} ${normalName}`}
        maxFontSizeMultiplier={1.6}
        style={[
          styles.title,
          { fontSize: titleFont },
          !!profileImageUri && !isLarge && styles.titleBesidePicture,
        ]}
      >
        <Accent>{accentName}</Accent>
        {normalName}
      </Text>
      <View style={!!profileImageUri && styles.besidePicture}>
        <View style={[styles.bubble, !!profileImageUri && styles.bubbleBehindPicture]}>
          <Text aria-label={userNote} style={styles.note}>
            {userNote}
          </Text>
        </View>
        {profileImageUri ? (
          <View accessible role="img" aria-label="Profile" style={styles.pictureFrame}>
            <Avatar address={profileImageUri} size={90} style={styles.picture} />
          </View>
        ) : null}
      </View>
      {lastActive !== undefined && (
        <Text aria-hidden={!lastActive} aria-label={seen} style={styles.seen}>
          {lastActive ? seen : " "}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...fontMaker("bold"), color: Colors.BLACK, marginBottom: space.xs },
  titleBesidePicture: { marginRight: 90 },
  besidePicture: { minHeight: 90, justifyContent: "center" },
  bubble: {
    minHeight: 44,
    justifyContent: "center",
    padding: 10,
    borderRadius: 12,
    backgroundColor: withAlpha(Colors.LIGHT_BLUE, "16"),
  },
  bubbleBehindPicture: { marginRight: 60, paddingRight: 70 },
  note: { ...fontMaker("regular"), color: Colors.BLACK, fontSize: 12, lineHeight: 18 },
  pictureFrame: { position: "absolute", top: 0, bottom: 0, right: 10, justifyContent: "center" },
  picture: { borderWidth: 2, borderColor: Colors.WHITE, backgroundColor: Colors.LIGHT_GRAY },
  seen: {
    ...fontMaker("regular"),
    color: "#000",
    fontSize: 10,
    opacity: 0.6,
    marginTop: 4,
    paddingHorizontal: 10,
  },
});
