import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { BuddyMessage } from "../../components";
import Colors from "../../components/Colors";
import { navigationRef } from "../../core/navigation";
import { clearFlag, hasBuddyCard, ownProfile } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";

/**
 * The buddy's introduction to the dashboard, until it is closed. Shown from the first render or not until the next
 * visit, to avoid a layout shift.
 */
export function DashboardBuddy({ tips, onClosed }: { tips: string[]; onClosed: () => unknown }) {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(hasBuddyCard("buddy_intro_dashboard"));
  const [isInTime] = useState(isDue);
  if (!isDue || !isInTime) return null;
  const close = () => dispatch(clearFlag("buddy_intro_dashboard")).then(onClosed);
  return <BuddyMessage tips={tips} onClose={close} />;
}

/** The server's default picture. */
const noPicture = "tavora-assets/upload/68e13ba6dc11039f97f08165d3c89f1b5e5599e844b549a86147aead5a9db864.png";

/** Reminds mentees at each visit to choose a profile picture. */
export function PictureReminder() {
  const [isClosed, setClosed] = useState(false);
  const isMissing = useAppSelector((state) => ownProfile(state)?.avatar_id === noPicture);
  if (!isMissing || isClosed) return null;
  const {
    DONT_FORGET_TO_UPLOAD_YOUR_PROFILE_PICTURE_A_FRIENDLY_FACE_MAKES_YOUR_PROFILE_MORE_ENGAGING: reminder,
    profilePicture,
  } = Strings.TAVORA_BUDDY.MENTEE_PROFILE_IMAGE;
  const link = (
    <Text role="link" onPress={() => navigationRef.navigate("Profile")} style={styles.link}>
      {profilePicture}
    </Text>
  );
  return (
    <BuddyMessage
      tips={[Strings.formatString(reminder, { profilePicture: link })]}
      onClose={() => setClosed(true)}
    />
  );
}

const styles = StyleSheet.create({ link: { color: Colors.LINK, textDecorationLine: "underline" } });
