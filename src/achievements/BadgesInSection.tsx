import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "../components";
import { useAppDispatch } from "../core/state";
import { AchievementTabScreen } from "./AchievementTabScreen";
import { availableBatch, earnedBatch } from "./badges";

interface BadgesProps {
  projectUserId: string;
  /** The page's current section. A change reloads the badges. */
  currentSectionSelected?: string;
}

export function Badges({ projectUserId, currentSectionSelected }: BadgesProps) {
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another section is a reason to load
  useEffect(() => {
    dispatch(earnedBatch(projectUserId));
    dispatch(availableBatch(projectUserId));
  }, [dispatch, projectUserId, currentSectionSelected]);
  return (
    <View style={styles.badgesWrapper}>
      <AchievementTabScreen projectUserId={projectUserId} />
    </View>
  );
}

const styles = StyleSheet.create({ badgesWrapper: { flex: 1, width: "100%", padding: space.m } });
