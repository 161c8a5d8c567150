import { Image } from "expo-image";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { avatarAddress } from "../../core/device";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import Images from "../Images";

interface AvatarProps {
  /** As the server names the picture: the `avatar_id` of a person. */
  id?: string | null;
  /** A whole address, where that is all there is. */
  address?: string;
  /** Whose picture it is, for screen readers; without it the picture is decoration beside the person's name. */
  name?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A person's round picture, or the anonymous one while there is none to show. */
export function Avatar({ id, address, name, size = 48, style }: AvatarProps) {
  useLanguage();
  const [failed, setFailed] = useState<string>();
  const wanted = address ?? avatarAddress(id);
  const source = wanted && wanted !== failed ? wanted : Images.ANONYMOUS_USER;
  const { PROFILE_PICTURE_OF } = Strings.APP_NOTICES.SPOKEN;
  const spoken = name
    ? ({
        accessible: true,
        role: "img",
        "aria-label": Strings.formatString(PROFILE_PICTURE_OF, { name }),
      } as const)
    : ({ "aria-hidden": true } as const);
  return (
    <View {...spoken} style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Image
        source={source}
        // Its web build leaves `alt` out.
        accessibilityLabel=""
        contentFit="cover"
        recyclingKey={wanted}
        onError={() => setFailed(wanted)}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden", backgroundColor: Colors.IMAGE_BACKGROUND_COLOR },
  picture: { width: "100%", height: "100%" },
});
