import { type ReactNode, useCallback, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  Avatar,
  Container,
  MainButton,
  OutlinedButton,
  ScrollPage,
  space,
  typography,
} from "../../components";
import { bilingualLabel, capitalizeFirstLetter } from "../../core/formatting";
import { useBackPress, useHeader } from "../../core/navigation";
import { isMultilingual } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { Fact, Points } from "../Points";
import type { ProposedMentor } from "../records";
import { ConfirmMatch } from "./ConfirmMatch";

interface MentorPageProps {
  /** Undefined while loading: only `children` are shown then. */
  mentor: ProposedMentor | undefined;
  children: ReactNode;
  /** Also called while the match request is still running. */
  onBack: (now: { isMatching: boolean }) => unknown;
  onConfirm: () => Promise<unknown>;
}

/** The full profile of one mentor, with the button to choose them. */
export function MentorPage({ mentor, children, onBack, onConfirm }: MentorPageProps) {
  useLanguage();
  const [asking, setAsking] = useState(false);
  const [match, matching] = useSingleRun(onConfirm);
  const [leave] = useSingleRun(() => onBack({ isMatching: matching }));
  const handleBackButtonNavigation = useCallback(() => leave(), [leave]);
  useHeader({ handleBackButtonNavigation });
  useBackPress(() => {
    leave();
    return true;
  });

  if (!mentor) return <Container>{children}</Container>;
  const { MENTOR_CARD, MENTOR_DETAIL } = Strings;
  return (
    <Container fetching={matching}>
      <ScrollPage>
        <MentorHead mentor={mentor} size={140} />
        {!!mentor.user_biography?.trim() && (
          <Fact title={MENTOR_CARD.ABOUT_ME}>
            <Text style={typography.body}>{mentor.user_biography}</Text>
          </Fact>
        )}
        {!!mentor.user_skills?.length && (
          <Fact title={MENTOR_DETAIL.SKILLS}>
            <Points of={mentor.user_skills} />
          </Fact>
        )}
        <Fact title={MENTOR_DETAIL.COMPATIBILITY}>{children}</Fact>
        <View style={styles.buttons}>
          <OutlinedButton onPress={() => leave()}>{MENTOR_DETAIL.BACK}</OutlinedButton>
          <MainButton onPress={() => setAsking(true)}>{MENTOR_CARD.CHOOSE_AS_MENTOR}</MainButton>
        </View>
      </ScrollPage>
      <ConfirmMatch
        visible={asking}
        onCancel={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          match();
        }}
      />
    </Container>
  );
}

export function MentorHead({ mentor, size }: { mentor: ProposedMentor; size: number }) {
  const { avatar_id, display_name, position } = mentor;
  const inBoth = useAppSelector(isMultilingual);
  const work = capitalizeFirstLetter(bilingualLabel(position ?? "", inBoth).trim());
  return (
    <View style={styles.head}>
      <Avatar id={avatar_id} name={display_name} size={size} />
      {!!display_name && (
        <Text role="heading" style={[typography.title, typography.centred]}>
          {capitalizeFirstLetter(display_name)}
        </Text>
      )}
      {!!work && <Text style={[typography.body, typography.centred]}>{work}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: "center", gap: space.xs },
  buttons: { gap: space.m },
});
