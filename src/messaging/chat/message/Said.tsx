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

/** For what is pressed as a whole. */
export interface RowPress {
  isSelected?: boolean;
  onPress: (event: GestureResponderEvent) => void;
  onLongPress: () => void;
  /** Offers the report in a screen reader's menu. */
  spoken: Pick<AccessibilityProps, "accessibilityActions"> & { onAccessibilityAction: () => void };
}

interface SaidProps {
  /** A person, or the people behind the app. */
  by: Author | "team";
  isOwn?: boolean;
  /** Left out where the one who speaks is shown above already. */
  heading?: { time?: string };
  press?: RowPress;
  children: ReactNode;
}

/** Something that somebody said: their picture, name and the time above it; one's own on the right. */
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
      // VoiceOver passes over the row, and finds it on the words.
      {...(Platform.OS === "android" && spoken)}
      // Its links and pictures stay within a screen reader's reach.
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

/** The coloured ground of written words. */
export const Bubble = ({ isOwn = false, ...rest }: ViewProps & { isOwn?: boolean }) => (
  <View {...rest} style={[MessageStyles.bubble, isOwn && MessageStyles.newBubble]} />
);

/** A line across the conversation with a few words on it: a day, a call, an answer to an appointment. */
export const Remark = ({ children }: { children: string }) => (
  <View style={MessageStyles.sectionListFooter}>
    <View style={MessageStyles.sectionListFooterSeparator} />
    <Text style={MessageStyles.sectionListFooterText}>{children}</Text>
  </View>
);
