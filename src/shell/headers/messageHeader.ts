import { Strings } from "../../core/texts";
import type { ChannelItem } from "../../messaging/data";
import { backTo, certificate, menu } from "./controls";
import { type Control, type Header, type HeaderParams, handler } from "./header";

const videoCall = (press: unknown): Control => ({
  label: Strings.SCHEDULE_SCREEN.VIDEO_CALL,
  picture: "JOIN_CALL",
  size: 32,
  press: handler(press),
});
const groupInformation = (press: unknown): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.GROUP_INFORMATION,
  glyph: "info-circle",
  size: 25,
  press: handler(press),
});
const report = (press: unknown): Control => ({
  label: Strings.APP_NOTICES.SPOKEN.REPORT,
  glyph: "flag",
  size: 18,
  press: handler(press),
});

/** The channel's name and actions. While a message is selected, only the actions for this message. */
export function messageNavigationOptions(params: HeaderParams): Header {
  const channel = params.currentChannelData as Partial<ChannelItem> | null | undefined;
  const { channelType, channelName } = channel ?? {};

  if (params.showSmartModerationFlag) {
    return {
      title: channelType === "support" ? Strings.APP_NOTICES.SUPPORT_TEAM : "",
      left: [backTo(params.handleSmartModeration)],
      right: [report(params.handleReportMessage)],
    };
  }
  const mentoring = channelType === "mentoring";
  const hasCertificate = mentoring && params.missionAccomplished === true && params.IconFlag === true;
  return {
    title: channelType === "support" ? Strings.APP_NOTICES.SUPPORT_TEAM : channelName,
    left: [menu()],
    right: [
      ...(mentoring && params.displayAppointmentButton === true
        ? [videoCall(params.showVideoCallModal)]
        : []),
      ...(channelType === "group" && params.showModal ? [groupInformation(params.showModal)] : []),
      ...(hasCertificate ? [certificate(params.handleFile)] : []),
    ],
  };
}
