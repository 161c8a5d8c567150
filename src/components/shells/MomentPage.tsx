import type { ReactNode } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useColumnWidth } from "../columnWidth";
import type { AnyPicture } from "../Images";
import Picture from "../Picture";
import { space } from "../spacing";
import { typography } from "../typography";
import { ScrollPage } from "./PullToRefresh";

interface MomentPageProps {
  /** A text, or pieces of text in their own styles. */
  title: ReactNode;
  /** Lines between the title and the picture. */
  lead?: ReactNode[];
  picture?: AnyPicture;
  pictureLabel?: string;
  /** Lines below the picture. */
  lines?: ReactNode[];
  /** What can be done: as a rule one main button. */
  children?: ReactNode;
  /** In place of that, or besides: `BottomAction` or `BottomSteps`, pinned below. */
  foot?: ReactNode;
  onReload?: () => Promise<unknown>;
  reloading?: boolean;
}

/** Greets, thanks or says goodbye: a few words around a picture, and one way on. */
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
            // On a short phone the words below count more.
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
    // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a page keep their places
    <Text key={place} style={[typography.body, typography.centred]}>
      {typeof line === "string" ? flowing(line) : line}
    </Text>
  ));

// Some texts are broken for one width of phone and one size of letters. Between paragraphs there are two.
export const flowing = (text: string) => text.replace(/ *(?<!\n)\n(?!\n) */g, " ");

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: "center", justifyContent: "center", gap: space.m, padding: space.l },
});
