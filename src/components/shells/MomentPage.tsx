import type { ReactNode } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useColumnWidth } from "../columnWidth";
import type { AnyPicture } from "../Images";
import Picture from "../Picture";
import { space } from "../spacing";
import { typography } from "../typography";
import { ScrollPage } from "./PullToRefresh";

interface MomentPageProps {
  /** Text or formatted content. */
  title: ReactNode;
  /** Lines above the picture. */
  lead?: ReactNode[];
  picture?: AnyPicture;
  pictureLabel?: string;
  /** Lines below the picture. */
  lines?: ReactNode[];
  /** Usually the main button. */
  children?: ReactNode;
  /** Pinned below the page: `BottomAction` or `BottomSteps`. */
  foot?: ReactNode;
  onReload?: () => Promise<unknown>;
  reloading?: boolean;
}

/** A page with a picture and a few words, for welcomes, thanks and farewells. */
export function MomentPage({
  title,
  lead = [],
  picture,
  pictureLabel,
  lines = [],
  children,
  foot,
  ...reload
}: MomentPageProps) {
  const width = useColumnWidth(0.7);
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <ScrollPage {...reload} contentContainerStyle={styles.content}>
        <Text role="heading" style={[typography.title, typography.centred]}>
          {title}
        </Text>
        <Lines>{lead}</Lines>
        {picture && (
          <Picture
            of={picture}
            label={pictureLabel}
            // Smaller on short phones, to leave room for the text.
            style={{ width, height: Math.min(width, height * (height < 700 ? 0.3 : 0.4)) }}
          />
        )}
        <Lines>{lines}</Lines>
        {children}
      </ScrollPage>
      {foot}
    </View>
  );
}

const Lines = ({ children }: { children: ReactNode[] }) =>
  children.map((line, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: lines have no identity besides their position
    <Text key={place} style={[typography.body, typography.centred]}>
      {typeof line === "string" ? flowing(line) : line}
    </Text>
  ));

// Removes manual line breaks, which fit only one screen width and font size. Keeps paragraphs, which have two.
export const flowing = (text: string) => text.replace(/ *(?<!\n)\n(?!\n) */g, " ");

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: "center", justifyContent: "center", gap: space.m, padding: space.l },
});
