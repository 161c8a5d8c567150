import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { BuddyMessage, NoteHeader, space } from "../components";
import { pictureAddress } from "../core/device";
import { firstWord, formatTimestampForLastActive } from "../core/formatting";
import { clearFlag, hasBuddyCard, ownProfile } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings } from "../core/texts";
import type { Mentee } from "./records";
import { goalTips } from "./tips";

interface GoalsHeadProps {
  page: "personal" | "programme";
  title: string;
  note: string | undefined;
  /** Set when a mentor views a mentee's goals. */
  mentee: Partial<Mentee> | undefined;
  /** When the signed-in owner was last active. Empty until it is known. */
  lastActive?: string;
  children?: ReactNode;
}

export function GoalsHead({ page, title, note, mentee, lastActive, children }: GoalsHeadProps) {
  const dispatch = useAppDispatch();
  const own = useAppSelector(ownProfile);
  const flag = page === "personal" ? "buddy_intro_personal" : "buddy_intro_mentoring";
  const hasTips = useAppSelector(hasBuddyCard(flag));
  const name = mentee ? firstWord(mentee.mentee_name) : own?.first_name;
  const seen = mentee ? mentee.last_active_at : lastActive;
  return (
    <View style={styles.head}>
      <NoteHeader
        accentName={mentee ? `${name || "User"}'s ` : Strings.GOALS_SCREEN.MY}
        normalName={title}
        userNote={note}
        profileImageUri={pictureAddress((mentee ?? own)?.avatar_id, 500)}
        lastActive={seen && formatTimestampForLastActive(seen)}
      />
      {hasTips && (
        <BuddyMessage tips={goalTips(page, name ?? "", !!mentee)} onClose={() => dispatch(clearFlag(flag))} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: space.l, paddingBottom: space.m } });
