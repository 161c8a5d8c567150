import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { avatarAddress } from "../../core/device";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import Images from "../Images";
import Picture from "../Picture";

interface AvatarProps {
  /** The `avatar_id` of a person. */
  id?: string | null;
  /** A full address, if there is no id. */
  address?: string;
  /** For screen readers. Omit it next to the person's name, so that the name isn't read twice. */
  name?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A person's round picture, with a placeholder as the fallback. */
export function Avatar({ id, address = avatarAddress(id), name, size = 48, style }: AvatarProps) {
  useLanguage();
  const { PROFILE_PICTURE_OF } = Strings.APP_NOTICES.SPOKEN;
  return (
    <Picture
      of={address}
      otherwise={Images.ANONYMOUS_USER}
      label={name && Strings.formatString(PROFILE_PICTURE_OF, { name })}
      fit="cover"
      style={[styles.ground, { width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: Colors.IMAGE_BACKGROUND_COLOR } });
