/*
 * Calls the room component's connect handler directly and compares the events that `twilio` tells.
 */
import type { ReactElement } from "react";
import { expect, test, vi } from "vitest";
import type { CallEvent } from "./service";
import { twilio } from "./twilio";

// The element is only created, never rendered, so an empty component is enough.
vi.mock("@twilio/video-react-native-sdk", () => ({ TwilioVideo: () => null }));

test("who enters an empty room is alone there, though the library counts them", () => {
  const told: CallEvent[] = [];
  const settings = { signalling: "", domain: "", appGroupId: "", writesLogs: false };
  const { room } = twilio((event) => told.push(event), settings);
  const { onRoomDidConnect } = (room as ReactElement<{ onRoomDidConnect: (event: object) => void }>).props;
  const [mia, max] = [{ sid: "PA1" }, { sid: "PA2" }];
  // Mia is the only entry and has the local sid, so nobody else is there.
  onRoomDidConnect({ participants: [mia], localParticipant: mia });
  onRoomDidConnect({ participants: [max, mia], localParticipant: mia });
  expect(told).toEqual([
    { is: "joined", others: false },
    { is: "joined", others: true },
  ]);
});
