// Conversations and notifications without their screens: what is known of them, how they come live, and texts
// that stay until the server has them.
//
// The way of a text, from `sendMessage` to the other phone:
// 1. It is written into the outbox, where it is safe, and the chat shows it from there (`unconfirmedTexts`).
// 2. It is pushed over the live connection of its channel. Without one, or behind texts that still wait,
//    `deliverOutbox` posts it as soon as the phone is online.
// 3. The server stores it and sends a copy with an id to every member, its author included. The copy goes into the
//    channel's messages, and the text leaves the outbox (`matchCopies`).
// When a connection breaks between 2 and 3, nobody knows whether the server has the text. It is in doubt then: the
// app looks for its copy in the channel's history. One that isn't there may still be on its way over the old
// connection, so the app looks a second time before it sends the text again.
import { channelsUserReducer, getchannelsReducer } from "./channels/channelDocuments";
import { channelItemsReducer } from "./channels/channelItems";
import { selectionReducer } from "./channels/selection";
import { keptTextsReducer } from "./keptTexts/keptTexts";
import { channelMessageReducer } from "./messages/channelMessage";
import { notificationReducer } from "./notifications/notificationList";
import { postOfflineMessageReducer } from "./outbox/delivery";
import { outboxReducer } from "./outbox/outbox";
import { pushNotificationReducer } from "./push/registration";

export const messagingReducers = {
  getchannels: getchannelsReducer,
  channelsUser: channelsUserReducer,
  displayChannelItemsReducer: channelItemsReducer,
  selectedChannelItemIndexReducer: selectionReducer,
  channelMessage: channelMessageReducer,
  offlineMessageToSend: outboxReducer,
  postOfflineMessage: postOfflineMessageReducer,
  preserveMessageText: keptTextsReducer,
  getNotificationReducer: notificationReducer,
  pushNotificationReducer,
};

// Conversations
export {
  areConversationsLoading,
  channelsUser,
  channelUsers,
  getChannels,
  mentorIn,
  mentoringChannelId,
} from "./channels/channelDocuments";
export {
  channelItems,
  displayChannelItems,
  getChannelsName,
  savedChannelItems,
} from "./channels/channelItems";
export { learnMembers } from "./channels/members";
export { reloadProject } from "./channels/reloadProject";
export { selectedChannelItemIndex, setSelectedChannelItemIndex } from "./channels/selection";
export { goToConversation } from "./conversation/goToConversation";
// The open conversation
export { loadOlderMessages } from "./conversation/history";
export { joinChannel, reportMessage, socketLeaveChannel } from "./conversation/joinedChannel";
// The connection
export { countLive, networkChanged, sendBeforeSignOut, watchForeground } from "./conversation/lifecycle";
export { newTextIn } from "./conversation/newTextIn";
export { closeChannel, openChannel } from "./conversation/openChannel";
export { sendAllTexts, sendMessage } from "./conversation/sendMessage";
// Drafts
export { changeOpenText, openText, updatePreservedMessageText } from "./keptTexts/keptTexts";
export { currentChannel } from "./messages/channelMessage";

// Notifications
export { unreadNotifications } from "./notifications/notificationList";
export { isPosting } from "./outbox/delivery";
export { pushNotificationService, pushToken } from "./push/registration";
export type { ChannelItem } from "./records";
export { messagingRecords } from "./records";
export { savedMessages } from "./savedMessages";
export { savedOutbox } from "./savedOutbox";
export { socketConnect, socketDisconnect } from "./socket/connection";
