// How a message of a conversation is drawn, whatever its kind.
export { MessageRow, type MessageRowProps } from "./MessageRow";
export { MessageStyles } from "./MessageStyles";
export { Remark } from "./Remark";
export { placeOf } from "./runs";
export { Said } from "./Said";
export { type Chat, useChat } from "./useChat";
