import type { ReactNode } from "react";
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  Platform,
  Pressable,
  type StyleProp,
  Text,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import Images from "../../../components/Images";
import Picture from "../../../components/Picture";
import { Avatar } from "../../../components/people/Avatar";
import { formatChannelDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import { faceSize, MessageStyles } from "./MessageStyles";
import type { Author } from "./useChat";

/** Makes a whole row pressable. */
export interface RowPress {
  isSelected?: boolean;
  onPress: (event: GestureResponderEvent) => void;
  onLongPress: () => void;
  /** Adds the report to the screen reader's actions menu. */
  spoken: Pick<AccessibilityProps, "accessibilityActions"> & { onAccessibilityAction: () => void };
}

interface SaidProps {
  /** A person, or "team" for automatic messages. */
  by: Author | "team";
  isOwn?: boolean;
  /** Missing when the message above already shows the author. */
  heading?: { time?: string };
  press?: RowPress;
  children: ReactNode;
}

/** The layout of a message: picture, name and time above the content. The user's own messages are on the right. */
export function Said({ by, isOwn = false, heading, press, children }: SaidProps) {
  const name = by === "team" ? Strings.MESSAGE_SCREEN.TAVORA_TEAM : by.name;
  const time = heading?.time && formatChannelDate(heading.time);
  if (isOwn) {
    return (
      <View style={[MessageStyles.ownRow, heading && MessageStyles.rowWithHeading]}>
        {!!time && (
          <Text style={MessageStyles.textDate} aria-label={`${name ?? ""} ${time}`.trim()}>
            {time}
          </Text>
        )}
        {children}
      </View>
    );
  }
  return (
    <Row press={press} style={[MessageStyles.row, heading && MessageStyles.rowWithHeading]}>
      {heading && by === "team" && (
        <Picture of={Images.TAVORALOGO} label={name} style={MessageStyles.tavoraImage} />
      )}
      {heading && by !== "team" && <Avatar id={by.avatarId} name={name} size={faceSize} />}
      <View style={[MessageStyles.said, !heading && MessageStyles.saidBelow]}>
        {heading && (
          <Text style={MessageStyles.textName}>
            {name}
            {!!time && <Text style={MessageStyles.textDate}>{`  ${time}`}</Text>}
          </Text>
        )}
        {children}
      </View>
    </Row>
  );
}

function Row({
  press,
  style,
  children,
}: Pick<SaidProps, "press" | "children"> & { style: StyleProp<ViewStyle> }) {
  if (!press) return <View style={style}>{children}</View>;
  const { isSelected, spoken, ...presses } = press;
  return (
    <Pressable
      {...presses}
      // VoiceOver ignores actions on the row. On iOS, `Words` offers them.
      {...(Platform.OS === "android" && spoken)}
      // Keep the links and pictures inside reachable for screen readers.
      accessible={false}
      style={({ pressed }) => [
        style,
        isSelected && MessageStyles.opacityBackground,
        pressed && MessageStyles.pressedRow,
      ]}
    >
      {children}
    </Pressable>
  );
}

export const Bubble = ({ isOwn = false, ...rest }: ViewProps & { isOwn?: boolean }) => (
  <View {...rest} style={[MessageStyles.bubble, isOwn && MessageStyles.newBubble]} />
);

/** A short text on a line across the conversation: a day, a call, an answer to an appointment. */
export const Remark = ({ children }: { children: string }) => (
  <View style={MessageStyles.sectionListFooter}>
    <View style={MessageStyles.sectionListFooterSeparator} />
    <Text style={MessageStyles.sectionListFooterText}>{children}</Text>
  </View>
);
