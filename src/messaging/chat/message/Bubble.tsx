import type { ReactNode } from "react";
import { View } from "react-native";
import { MessageStyles } from "./MessageStyles";

export const Bubble = ({ isOwn = false, children }: { isOwn?: boolean; children: ReactNode }) => (
  <View style={[MessageStyles.bubble, isOwn && MessageStyles.newBubble]}>{children}</View>
);
