/*
 * Provides the strips that tell a member about the other side of a conversation: when they last
 * read it, and why it is closed. LastActive finds its own data in the store and may draw nothing.
 * For archiving, the work is split: useArchivedNotice yields the text or undefined, and
 * ArchivedBanner draws the string it is given.
 */
import { StyleSheet, Text, View } from "react-native";
import { fontSize, inkOn, space, typography, useProjectColour } from "../../../components";
import {
  capitalizeFirstLetter,
  formatChannelDate,
  formatLocalDate,
  roleName,
} from "../../../core/formatting";
import { isArchived } from "../../../core/project";
import { useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { getArchiveChannelData } from "../../channels/channelDocuments";
import { getChannelsName } from "../../channels/channelItems";
import type { ChannelItem } from "../../records";

/** When the other member of a mentoring channel last read it. */
export function LastActive({ channel }: { channel: ChannelItem }) {
  const colour = useProjectColour();
  // The prop serves just for its channelId; role and reading time come from the store's current
  // list. The empty object keeps the destructuring valid when the list or the channel is missing.
  const { userRole, lastReadAt } =
    useAppSelector((state) =>
      getChannelsName(state)?.find(({ channelId }) => channelId === channel.channelId),
    ) ?? {};
  if (!userRole || !lastReadAt) return null;
  const role = capitalizeFirstLetter(roleName(userRole));
  // The parts are joined without a space, so any gap around the time has to come from the AT text.
  const seen = formatLocalDate(lastReadAt, "MMM Do") + Strings.NOTIFICATION_SCREEN.AT;
  return (
    <View style={[styles.lastActive, { backgroundColor: colour }]}>
      <Text style={[typography.small, typography.centred, { color: inkOn(colour) }]}>
        {`${role} ${Strings.MESSAGE_SCREEN.LAST_ACTIVE} ${seen}${formatChannelDate(lastReadAt)}`}
      </Text>
    </View>
  );
}

/** Why the conversation is closed: one of its members is archived. Undefined while it is open. */
export function useArchivedNotice({ userRole }: ChannelItem): string | undefined {
  const isOwn = useAppSelector(isArchived);
  // Comparing with true means that a channel document that is missing or has no flag counts as
  // open.
  const isOther = useAppSelector((state) => getArchiveChannelData(state)?.attributes?.is_archived === true);
  const { ARCHIVED_USER, YOUR, USER_ROLE_LINE } = Strings.MESSAGE_SCREEN;
  // The user's own archiving takes precedence when both members are archived. Both selectors have
  // run by now, which keeps the order of hooks stable.
  if (isOwn) return ARCHIVED_USER;
  return isOther ? `${YOUR} ${roleName(userRole)} ${USER_ROLE_LINE}` : undefined;
}

export const ArchivedBanner = ({ children }: { children: string }) => (
  <View style={styles.archived} role="status">
    <Text style={styles.archivedText}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  lastActive: { alignItems: "center", paddingVertical: space.xs, paddingHorizontal: space.m },
  archived: { padding: space.s, backgroundColor: "#d1ecf1" },
  archivedText: { ...typography.small, fontSize: fontSize.s, color: "#0c5460", textAlign: "center" },
});
