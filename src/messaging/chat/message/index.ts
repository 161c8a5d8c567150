// Renders a single message of any kind.
export { MessageRow, type MessageRowProps } from "./MessageRow";
export { MessageStyles } from "./MessageStyles";
export { placeInRun } from "./runs";
export { Bubble, Remark, Said } from "./Said";
export { type Chat, useChat } from "./useChat";
