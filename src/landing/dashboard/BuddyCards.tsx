import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { BuddyMessage } from "../../components";
import Colors from "../../components/Colors";
import { navigationRef } from "../../core/navigation";
import { clearFlag, hasBuddyCard, ownProfile } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";

/**
 * The buddy explains the dashboard, until the card is closed; then `onClosed`. It is there from the first drawing or
 * waits for the next visit: later it would push away what is being read.
 */
export function DashboardBuddy({ tips, onClosed }: { tips: string[]; onClosed: () => unknown }) {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(hasBuddyCard("buddy_intro_dashboard"));
  const [isInTime] = useState(isDue);
  if (!isDue || !isInTime) return null;
  const close = () => dispatch(clearFlag("buddy_intro_dashboard")).then(onClosed);
  return <BuddyMessage tips={tips} onClose={close} />;
}

/** What the server gives to everybody who hasn't chosen a picture. */
const noPicture = "tavora-assets/upload/68e13ba6dc11039f97f08165d3c89f1b5e5599e844b549a86147aead5a9db864.png";

/** Reminds mentees of the picture that they haven't chosen yet, at each visit. */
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
