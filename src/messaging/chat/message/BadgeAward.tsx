import { Text, View } from "react-native";
import { badgeOf } from "../../../achievements/data";
import { Touchable } from "../../../components/buttons/Touchable";
import Picture from "../../../components/Picture";
import { formatLocalDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import { MessageStyles } from "./MessageStyles";
import { Said } from "./Said";
import type { Chat } from "./useChat";

interface BadgeAwardProps {
  badge: string;
  time: string;
  chat: Chat;
  /** Opens the badge's details. Only for mentees. */
  openBadge?: (badge: string) => void;
}

/** The automatic message, shown to both members, that the mentee has earned a badge. */
export function BadgeAward({ badge, time, chat, openBadge }: BadgeAwardProps) {
  const { picture, title, award, reason } = badgeOf(badge) ?? {};
  const content = (
    <>
      <Text style={MessageStyles.awardTitle}>{award}</Text>
      <View style={MessageStyles.awardContent}>
        {picture && <Picture of={picture} label={title} style={MessageStyles.awardPicture} />}
        <Text style={MessageStyles.awardReason}>{reason}</Text>
      </View>
    </>
  );
  const isForViewer = chat.viewerRole === "mentee" && openBadge;
  const { AWARDED, ON } = Strings.BADGES;
  return (
    <Said by="team" heading={{}}>
      {isForViewer ? (
        <Touchable style={MessageStyles.award} onPress={() => openBadge(badge)}>
          {content}
        </Touchable>
      ) : (
        <View style={MessageStyles.award}>{content}</View>
      )}
      {chat.viewerRole === "mentor" && (
        <Text style={MessageStyles.awardedTo}>
          {`${AWARDED} ${chat.channelName} ${ON} ${formatLocalDate(time, "D MMMM, YYYY")}`}
        </Text>
      )}
    </Said>
  );
}
