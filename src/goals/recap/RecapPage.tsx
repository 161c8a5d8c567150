import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { BottomAction, ScrollPage } from "../../components";
import type { AnyPicture } from "../../components/Images";
import Picture from "../../components/Picture";

interface RecapPageProps {
  /** Behind the content, at the foot of the page. */
  ground?: AnyPicture;
  /** The server may need a moment to sum up. */
  onReload: () => Promise<unknown>;
  next: { title: string; onPress: () => unknown; disabled?: boolean };
  children: ReactNode;
}

/** One thought of the wrap-up, and the way to the next. */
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

/** On a short phone the words need all the room. */
export const useIsShort = () => useWindowDimensions().height < 700;

const styles = StyleSheet.create({
  page: { flex: 1 },
});
