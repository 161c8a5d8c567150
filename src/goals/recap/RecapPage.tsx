import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { BottomAction, ScrollPage } from "../../components";
import type { AnyPicture } from "../../components/Images";
import Picture from "../../components/Picture";

interface RecapPageProps {
  /** Background picture at the bottom of the page. */
  ground?: AnyPicture;
  /** For pull to refresh: the server may need time to compute the results. */
  onReload: () => Promise<unknown>;
  next: { title: string; onPress: () => unknown; disabled?: boolean };
  children: ReactNode;
}

/** Layout of a recap page, with the button to the next one. */
export function RecapPage({ ground, onReload, next: { title, ...next }, children }: RecapPageProps) {
  const isShort = useIsShort();
  return (
    <View style={styles.page}>
      {ground && !isShort && <Picture of={ground} position="bottom" style={StyleSheet.absoluteFill} />}
      <ScrollPage onReload={onReload}>{children}</ScrollPage>
      <BottomAction {...next}>{title}</BottomAction>
    </View>
  );
}

/** On short phones, decorations are left out to make room for the text. */
export const useIsShort = () => useWindowDimensions().height < 700;

const styles = StyleSheet.create({
  page: { flex: 1 },
});
