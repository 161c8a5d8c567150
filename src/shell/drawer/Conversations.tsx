import { memo } from "react";
import { capitalizeFirstLetter, roleName } from "../../core/formatting";
import { Strings } from "../../core/texts";
import { type ChannelItem, channelItems, selectedChannelItemIndex } from "../../messaging/data";
import { MenuHeading, MenuRow, unread } from "./MenuRow";
import { useWhileOpen } from "./useWhileOpen";

function conversationName({ channelType, channelName, userRole }: ChannelItem): string {
  if (channelType === "group") return `${channelName} (${Strings.MESSAGE_SCREEN.GROUP_CHAT})`;
  if (channelType === "support") return Strings.DRAWER_HEADINGS.SUPPORT_TEAM;
  const role = channelType === "mentoring" && capitalizeFirstLetter(roleName(userRole));
  return role ? `${channelName} (${role})` : channelName;
}

/** The conversations in the drawer, with a dot for unread messages. */
export function Conversations({ title, isInChat, open }: ConversationsProps) {
  const conversations = useWhileOpen(channelItems);
  const selected = useWhileOpen(selectedChannelItemIndex);
  return (
    <>
      <MenuHeading>{title}</MenuHeading>
      {conversations?.map((channel, position) => (
        <ConversationRow
          key={channel.channelId}
          channel={channel}
          name={conversationName(channel)}
          isCurrent={isInChat && position === selected}
          open={open}
        />
      ))}
    </>
  );
}
interface ConversationsProps {
  title: string;
  isInChat: boolean;
  open: (channel: ChannelItem) => void;
}

const ConversationRow = memo(({ channel, name, isCurrent, open }: ConversationRowProps) => (
  <MenuRow
    label={name}
    news={unread(channel.notificationCount)}
    isCurrent={isCurrent}
    onPress={() => open(channel)}
  />
));
interface ConversationRowProps {
  channel: ChannelItem;
  name: string;
  isCurrent: boolean;
  open: (channel: ChannelItem) => void;
}
