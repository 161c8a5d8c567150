import type { ReactNode } from "react";
import { Text, View } from "react-native";
import Images from "../../../components/Images";
import Picture from "../../../components/Picture";
import { Avatar } from "../../../components/people/Avatar";
import { formatChannelDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import { faceSize, MessageStyles } from "./MessageStyles";
import type { Author } from "./useChat";

interface SaidProps {
  /** A person, or the people behind the app. */
  by: Author | "team";
  isOwn?: boolean;
  /** Left out where the one who speaks is shown above already. */
  heading?: { time?: string };
  children: ReactNode;
}

/** Something that somebody said: their picture, name and the time above it; one's own on the right. */
export function Said({ by, isOwn = false, heading, children }: SaidProps) {
  const name = by === "team" ? Strings.MESSAGE_SCREEN.TAVORA_TEAM : by.name;
  const time = heading?.time && formatChannelDate(heading.time);
  const row = [MessageStyles.row, heading && MessageStyles.rowWithHeading];
  if (isOwn) {
    return (
      <View style={row}>
        <View style={MessageStyles.notSender}>
          {!!time && (
            <Text style={MessageStyles.textDate} aria-label={`${name ?? ""} ${time}`.trim()}>
              {time}
            </Text>
          )}
          {children}
        </View>
      </View>
    );
  }
  return (
    <View style={[row, MessageStyles.sender]}>
      <View style={MessageStyles.circleImageContainer}>
        {heading && by === "team" && (
          <Picture of={Images.TAVORALOGO} label={name} style={MessageStyles.tavoraImage} />
        )}
        {heading && by !== "team" && <Avatar id={by.avatarId} name={name} size={faceSize} />}
      </View>
      <View style={MessageStyles.said}>
        {heading && (
          <Text style={MessageStyles.textName}>
            {name}
            {!!time && <Text style={MessageStyles.textDate}>{`  ${time}`}</Text>}
          </Text>
        )}
        {children}
      </View>
    </View>
  );
}

/** The coloured ground of written words. */
export const Bubble = ({ isOwn = false, children }: { isOwn?: boolean; children: ReactNode }) => (
  <View style={[MessageStyles.bubble, isOwn && MessageStyles.newBubble]}>{children}</View>
);

/** A line across the conversation with a few words on it: a day, a call, an answer to an appointment. */
export const Remark = ({ children }: { children: string }) => (
  <View style={MessageStyles.sectionListFooter}>
    <View style={MessageStyles.sectionListFooterSeparator} />
    <Text style={MessageStyles.sectionListFooterText}>{children}</Text>
  </View>
);
