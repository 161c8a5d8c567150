import { StyleSheet, Text } from "react-native";
import { Avatar, radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { useColumnWidth } from "../../components/columnWidth";
import type { RememberedSignIn } from "../../core/session/rememberedSignIn";
import { Strings } from "../../core/texts";

interface RememberedUserProps {
  user: RememberedSignIn;
  onPress: () => void;
}

/** Signs the user in again with one tap. */
export function RememberedUser({ user: { fullName = "", image }, onPress }: RememberedUserProps) {
  const width = useColumnWidth(0.8);
  return (
    <Touchable aria-label={`Login with ${fullName}`} onPress={onPress} style={[styles.card, { width }]}>
      <Avatar address={image?.includes("tavora-assets") ? image : undefined} name={fullName} size={50} />
      <Text style={[typography.strong, styles.words]} numberOfLines={2}>
        {`${Strings.WELCOME_SCREEN.LOGIN_WITH} ${fullName}`}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-start",
    gap: space.m,
    padding: space.s,
    borderWidth: 2,
    borderColor: Colors.LOGO,
    borderRadius: radius.m,
  },
  words: { flex: 1, color: Colors.GRAY },
});
