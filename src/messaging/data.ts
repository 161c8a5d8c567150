// Conversations and notifications without screens: cached messages, the live connection, and the outbox.
//
// How a text is delivered, starting with `sendMessage`:
// 1. The text is saved in the outbox. The chat shows it from there (`unconfirmedTexts`).
// 2. It is pushed over the live connection of its channel. If there is none, or earlier texts are still waiting,
//    `deliverOutbox` posts it once the phone is online.
// 3. The server stores it and sends a copy with an id to all members, including the author. The copy is added to the
//    channel's messages and the text is removed from the outbox (`matchCopies`).
// If the connection breaks between 2 and 3, the text is in doubt: the server may or may not have it. To avoid
// duplicates, the app first searches the channel's history for the copy. The text may also still be in transit over the
// old connection, so it is resent only after a second search has found nothing.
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
  ownMentor,
} from "./channels/channelDocuments";
export {
  channelItems,
  displayChannelItems,
  getChannelsName,
  savedChannelItems,
} from "./channels/channelItems";
export { learnMembers } from "./channels/members";
export { reloadProject } from "./channels/reloadProject";
export { isChannelOpen, selectedChannelItemIndex, setSelectedChannelItemIndex } from "./channels/selection";
export { goToConversation } from "./conversation/goToConversation";
// The open conversation
export { loadOlderMessages } from "./conversation/history";
export { joinChannel, reportMessage, socketLeaveChannel } from "./conversation/joinedChannel";
// The connection
export { countLive, networkChanged, sendBeforeSignOut, watchForeground } from "./conversation/lifecycle";
export { newTextIn } from "./conversation/newTextIn";
export { closeChannel, openChannel } from "./conversation/openChannel";
export { sendAllTexts, sendMessage } from "./conversation/sendMessage";
export { stillThere } from "./conversation/stillThere";
// Drafts
export { changeOpenText, hasKeptTexts, openText, updatePreservedMessageText } from "./keptTexts/keptTexts";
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
