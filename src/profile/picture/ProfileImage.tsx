import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import {
  Avatar,
  Icon,
  inkOn,
  radius,
  Touchable,
  touchSize,
  typography,
  useProjectColour,
} from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { pictureAddress } from "../../core/device";
import { ownProfile } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { spokenName } from "../../platform/views/spokenName";

interface ProfileImageProps {
  name: string;
  /** Optimistic: the picture that is being uploaded, shown in place of the current one. */
  sending?: string;
  onChange: () => void;
}

const size = 120;

/** The user's picture, marked while it waits for approval. */
export function ProfileImage({ name, sending, onChange }: ProfileImageProps) {
  const { avatar_id, is_avatar_in_moderation } = useAppSelector(ownProfile) ?? {};
  const color = useProjectColour();
  const { UNDER_REVIEW, CHANGE } = Strings.PROFILE_PICTURE;
  return (
    <View style={styles.frame}>
      <View style={styles.picture}>
        <Avatar address={sending ?? pictureAddress(avatar_id, 1280)} name={name} size={size} />
        {is_avatar_in_moderation && !sending && (
          <View style={styles.band}>
            <Text style={[typography.small, styles.review]} maxFontSizeMultiplier={1.2}>
              {UNDER_REVIEW}
            </Text>
          </View>
        )}
        {sending && (
          <ActivityIndicator
            size="large"
            color={Colors.WHITE}
            style={styles.busy}
            {...spokenName(Strings.APP_NOTICES.LOADING)}
          />
        )}
      </View>
      <Touchable
        aria-label={CHANGE}
        disabled={!!sending}
        onPress={onChange}
        style={[styles.button, { backgroundColor: color }]}
      >
        <Icon set="awesome" name="camera" size={20} color={inkOn(color)} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: size, height: size, alignSelf: "center" },
  picture: { width: size, height: size, borderRadius: size / 2, overflow: "hidden" },
  band: {
    position: "absolute",
    top: size / 2 - 12,
    left: size / 2 - 110,
    width: 220,
    paddingVertical: 2,
    backgroundColor: withAlpha(Colors.ACTION_BUTTON, "cc"),
    transform: [{ rotate: "-45deg" }],
  },
  review: { color: Colors.WHITE, textAlign: "center", letterSpacing: 0.5 },
  busy: { ...StyleSheet.absoluteFill, backgroundColor: Colors.OVERLAY },
  button: {
    position: "absolute",
    right: -8,
    bottom: -4,
    width: touchSize,
    height: touchSize,
    alignItems: "center",
    borderWidth: 2,
    borderColor: Colors.WHITE,
    borderRadius: radius.pill,
  },
});
