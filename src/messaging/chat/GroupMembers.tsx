import { StyleSheet, Text, View } from "react-native";
import { Avatar, LockedModal, space, typography } from "../../components";
import { userId } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { channelMembers } from "../channels/channelDocuments";
import type { ChannelItem } from "../records";

interface GroupMembersProps {
  channel: ChannelItem;
  visible: boolean;
  onClose: () => void;
}

export function GroupMembers({ channel, visible, onClose }: GroupMembersProps) {
  const members = useAppSelector(channelMembers);
  const viewer = useAppSelector(userId);
  const others = members.filter(
    ({ attributes }) =>
      viewer !== undefined &&
      attributes?.channel_id === channel.channelId &&
      String(attributes.user_id) !== viewer &&
      attributes.display_name,
  );
  return (
    <LockedModal visible={visible} label={channel.channelName} onClose={onClose}>
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {channel.channelName}
      </Text>
      {others.map(({ id, attributes }) => (
        <View key={id} style={styles.member}>
          <Avatar id={attributes?.avatar_id} name={attributes?.display_name} size={44} />
          <Text style={[typography.strong, styles.name]}>{attributes?.display_name}</Text>
        </View>
      ))}
    </LockedModal>
  );
}

const styles = StyleSheet.create({
  member: { flexDirection: "row", alignItems: "center", gap: space.m },
  name: { flex: 1 },
});
