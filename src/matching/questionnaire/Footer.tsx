import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { Icon, MainButton, radius, space, Touchable } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { Strings } from "../../core/texts";

interface FooterProps {
  /** Label of the "next" button. */
  title: string;
  onNext: () => unknown;
  /** Missing on the first page. */
  onBack?: () => void;
}

/** Back and next buttons. The background is translucent, to show that a long page continues below. */
export const Footer = ({ title, onNext, onBack }: FooterProps) => (
  <LinearGradient colors={[withAlpha(Colors.QK_BACKGROUND, "20"), Colors.QK_BACKGROUND]} style={styles.row}>
    {onBack && (
      <Touchable aria-label={Strings.MATCHING_NOTICES.SPOKEN.PREVIOUS} onPress={onBack} style={styles.back}>
        <Icon name="chevron-back-outline" size={24} color={Colors.WHITE} />
      </Touchable>
    )}
    <MainButton color={Colors.LOGO} onPress={onNext} style={styles.next}>
      {title}
    </MainButton>
  </LinearGradient>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10, padding: space.m },
  back: {
    alignItems: "center",
    width: 50,
    height: 50,
    borderRadius: radius.pill,
    backgroundColor: Colors.LOGO,
  },
  next: { flex: 1 },
});
