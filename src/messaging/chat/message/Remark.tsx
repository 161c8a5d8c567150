import { Text, View } from "react-native";
import { MessageStyles } from "./MessageStyles";

/** A line across the conversation with a few words on it: a day, a call, an answer to an appointment. */
export const Remark = ({ children }: { children: string }) => (
  <View style={MessageStyles.sectionListFooter}>
    <View style={MessageStyles.sectionListFooterSeparator} />
    <Text style={MessageStyles.sectionListFooterText}>{children}</Text>
  </View>
);
