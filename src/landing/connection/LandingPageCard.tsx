import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Card, inkOf, space, Touchable, typography, useLines, useProjectColour } from "../../components";
import type { AnyPicture } from "../../components/Images";
import Picture from "../../components/Picture";

interface LandingPageCardProps {
  icon: AnyPicture;
  title?: string;
  subtitle?: string | null;
  /** Text of the link, for example "Submit my article >". */
  footer?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** One card of the feed, with a preview and a link. */
export function LandingPageCard({ icon, title, subtitle, footer, onPress, children }: LandingPageCardProps) {
  const lines = useLines();
  const color = inkOf(useProjectColour());
  return (
    <Card>
      <View style={styles.head}>
        <Picture of={icon} style={styles.icon} />
        <View style={styles.words}>
          <Text role="heading" numberOfLines={lines(2)} style={typography.heading}>
            {title}
          </Text>
          {subtitle ? (
            <Text numberOfLines={lines(2)} style={typography.small}>
              {subtitle}
            </Text>
          ) : null}
        </View>
      </View>
      {children}
      {footer && onPress && (
        <Touchable aria-label={footer.replace(">", " ").trim()} onPress={onPress} style={styles.footer}>
          <Text style={[typography.strong, typography.centred, { color }]}>{footer}</Text>
        </Touchable>
      )}
    </Card>
  );
}

/** Empty state inside a card. */
export const NothingThere = ({ children }: { children: string }) => (
  <View style={styles.nothing}>
    <Text style={[typography.body, typography.centred]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: space.m },
  icon: { width: 40, height: 40 },
  words: { flex: 1 },
  footer: { paddingHorizontal: space.s },
  nothing: { justifyContent: "center", minHeight: 100, padding: space.m },
});
