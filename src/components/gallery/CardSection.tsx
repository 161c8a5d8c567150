/*
 * Shows the card, row, tag and author components with fixed sample content, next to a few that
 * react to presses. One liked flag drives both like buttons, so pressing either one changes the
 * two together. A second piece of state holds which option card is selected. The other handlers
 * only raise a toast, which proves the press arrived.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { showToast } from "../../core/messages";
import { Strings } from "../../core/texts";
import { LikeButton } from "../buttons/LikeButton";
import { OutlinedButton } from "../buttons/OutlinedButton";
import Colors from "../Colors";
import { BuddyMessage } from "../cards/BuddyMessage";
import { Card } from "../cards/Card";
import { CategoryTag } from "../cards/CategoryTag";
import { ListRow } from "../cards/ListRow";
import { OptionCard } from "../cards/OptionCard";
import { StreakCard } from "../cards/StreakCard";
import Images from "../Images";
import Picture from "../Picture";
import { AuthorLine } from "../people/AuthorLine";
import { Avatar } from "../people/Avatar";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * Shared by the author line and the first list row, which uses only avatar_id and spells the name
 * out itself.
 */
const mia = { first_name: "Mia", last_name: "Hart", avatar_id: "tavora-assets/upload/mia.png" };

export function CardSection() {
  // Starts as not liked, so the first button shows its zero case through showsZero.
  const [liked, setLiked] = useState(false);
  // Holds a place in the mapped list of names, not a name: 0 selects "Careers" at the start, and
  // pressing "Friends" stores 1. The two aqua cards further down don't read it, as their selected
  // props are fixed to show both looks at once.
  const [option, setOption] = useState(0);
  // Returns a promise that settles only after the flag has been changed, as a real request would,
  // so a button that awaits onPress has something to wait for.
  const like = async () => {
    await new Promise((resolve) => setTimeout(resolve, 400));
    // Uses the flag from the render in which the press happened. Two calls from the same render
    // therefore both set the same value instead of toggling twice.
    setLiked(!liked);
  };
  // Derived from the flag, so the number and the filled state can't disagree: not liked gives 0
  // and the label "0 Like", liked gives 1 and "1 Like".
  const count = liked ? 1 : 0;
  const { GROUP_CHANNEL_TITLE, GROUP_CHANNEL_MESSAGE, MESSAGE_SCREEN, COMMUNITIES_SCREEN } = Strings;
  return (
    <View style={styles.column}>
      <Card title={GROUP_CHANNEL_TITLE} centred>
        <Picture of={Images.MMT} style={styles.picture} />
        <Text style={[typography.body, typography.centred]}>{GROUP_CHANNEL_MESSAGE}</Text>
        <OutlinedButton onPress={() => showToast(GROUP_CHANNEL_TITLE)}>
          {MESSAGE_SCREEN.VIEW_MENTOR_PROFILE}
        </OutlinedButton>
      </Card>
      <Card>
        <AuthorLine author={mia} written="2024-05-01T10:00:00Z">
          <LikeButton count={count} liked={liked} onPress={like} label={`${count} Like`} showsZero />
        </AuthorLine>
        <View style={styles.tags}>
          <CategoryTag title="Careers" color="#0B7FA8" />
          <CategoryTag title="Wellbeing" color="#F39200" />
        </View>
        <LikeButton
          count={count}
          liked={liked}
          onPress={like}
          label={`${COMMUNITIES_SCREEN.LIKE}, ${count}`}
          likedColour="#1A5CB5"
        >
          {COMMUNITIES_SCREEN.LIKE}
        </LikeButton>
      </Card>
      <View>
        <ListRow
          picture={<Avatar id={mia.avatar_id} size={40} />}
          title="Mia Hart"
          text={GROUP_CHANNEL_MESSAGE}
          onPress={() => showToast("Mia Hart")}
        />
        <ListRow title="Sam" text={COMMUNITIES_SCREEN.SORRY_TEXT} note="5 Mar 2024" />
      </View>
      <BuddyMessage
        tips={[GROUP_CHANNEL_MESSAGE, COMMUNITIES_SCREEN.SORRY_TEXT]}
        onClose={() => showToast("Close")}
      />
      <Card style={styles.tags}>
        <StreakCard icon="flag" color={Colors.DAY_STREAK_FLAG_BG} title="3 days" text="Current streak" />
        <StreakCard icon="medal" color={Colors.DAY_STREAK_MEDAL_BG} title="12 days" text="Record streak" />
      </Card>
      {["Careers", "Friends"].map((name, place) => (
        <OptionCard
          key={name}
          place={place}
          name={name}
          selected={option === place}
          onPress={() => setOption(place)}
        />
      ))}
      <OptionCard place={0} name="Careers" selected color={Colors.AQUA} />
      <OptionCard place={1} name="Friends" selected={false} color={Colors.AQUA} />
      <AuthorLine author={null} written="2024-06-03T10:00:00Z" />
    </View>
  );
}

/**
 * The tags style serves both the row of category tags and the card that holds the two streak
 * cards, so a change to it moves both.
 */
const styles = StyleSheet.create({
  column: { alignSelf: "stretch", gap: space.m, paddingHorizontal: space.m },
  picture: { width: 160, height: 120 },
  tags: { flexDirection: "row", gap: space.s },
});
