import type { ReactNode } from "react";
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { formatLocalDate, type Moment } from "../../core/formatting";
import { useLanguage } from "../../core/texts";
import { space } from "../spacing";
import { typography } from "../typography";
import { Avatar } from "./Avatar";

export interface Author {
  first_name?: string | null;
  last_name?: string | null;
  avatar_id?: string | null;
}

interface AuthorLineProps {
  /** Null for anonymous posts. */
  author: Author | null | undefined;
  written?: Moment;
  /** At the end of the line. */
  children?: ReactNode;
}

const anonymous: Author = { first_name: "Anonymous" };

/** First name and initial of the last name: "Mia H." */
export const shortName = ({ first_name, last_name }: Author) =>
  `${first_name ?? ""} ${last_name?.charAt(0) ?? ""}.`;

export function AuthorLine({ author, written, children }: AuthorLineProps) {
  useLanguage();
  // With large fonts, `children` wrap below the name.
  const minWidth = 80 * useWindowDimensions().fontScale;
  const { avatar_id, first_name } = author ?? anonymous;
  return (
    <View style={styles.line}>
      <Avatar id={avatar_id} name={first_name ?? undefined} size={50} />
      <View style={[styles.words, { minWidth }]}>
        <Text style={typography.strong}>{author ? shortName(author) : first_name}</Text>
        {written !== undefined && <Text style={typography.small}>{formatLocalDate(written, "ll")}</Text>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.s },
  words: { flex: 1 },
});
