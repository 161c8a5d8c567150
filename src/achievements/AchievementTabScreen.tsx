import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { NoRows, RetryLine, ScrollPage, Section, typography } from "../components";
import Colors from "../components/Colors";
import type { Resource } from "../core/http";
import { useList } from "../core/lists";
import { checkanimate } from "../core/menteeMentor";
import { mayBeIgnored } from "../core/remote";
import { useAppDispatch } from "../core/state";
import { Strings } from "../core/texts";
import { BadgeRow } from "./BadgeRow";
import { anyBadge } from "./badgeCatalog";
import { availableBatch, earnedBatch } from "./badges";
import { EarnedModal } from "./EarnedModal";
import type { Badge } from "./records";

/** A mentee's badges: the next one, those earned, and the remaining ones. */
export function AchievementTabScreen({ projectUserId }: { projectUserId: string }) {
  const earned = useList(earnedBatch, projectUserId);
  const available = useList(availableBatch, projectUserId);
  const dispatch = useAppDispatch();
  const [opened, setOpened] = useState<string>();
  const look = (badge?: string) => {
    setOpened(badge);
    dispatch(checkanimate(true));
  };
  const lists = [earned, available];
  const reload = () => mayBeIgnored(Promise.all(lists.map((list) => list.reload())));
  const failed = lists.find(({ failure }) => failure);
  // Shows the lists together: loading one above the other would cause a layout shift.
  const coming = lists.find(({ isKnown, failure }) => !isKnown && !failure);
  const { BADGES_EARNED, AVAILABLE_BADGES } = Strings.ACHIEVEMENT_SCREEN;
  if (coming || lists.every(({ rows }) => rows.length === 0)) {
    return <NoRows list={{ ...(coming ?? failed ?? earned), reload }} />;
  }
  return (
    <>
      <ScrollPage onReload={reload}>
        {failed && <RetryLine text={failed.failure?.words} onPress={reload} />}
        {available.isKnown && <NextGoal badge={available.rows[0]} />}
        {earned.rows.length > 0 && (
          <Section title={BADGES_EARNED}>
            {earned.rows.map((badge) => (
              <BadgeRow key={badge.id} badge={badge} onOpen={look} />
            ))}
          </Section>
        )}
        {available.rows.length > 0 && (
          <Section title={AVAILABLE_BADGES}>
            {available.rows.map((badge) => (
              <BadgeRow key={badge.id} badge={badge} />
            ))}
          </Section>
        )}
      </ScrollPage>
      <EarnedModal badge={opened} onClose={() => look()} />
    </>
  );
}

function NextGoal({ badge }: { badge?: Resource<Badge> }) {
  const { YOUR_NEXT_GOAL, EARN_YOUR, BADGE, TITLE_LINE } = Strings.ACHIEVEMENT_SCREEN;
  if (!badge) return <Text style={[typography.heading, styles.accent]}>{TITLE_LINE}</Text>;
  return (
    <Text style={typography.heading}>
      {YOUR_NEXT_GOAL} <Text style={styles.accent}>{`${EARN_YOUR} ${anyBadge(badge).title} ${BADGE}`}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ accent: { color: Colors.CYAN_BLUE } });
