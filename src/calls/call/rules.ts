import type { CallStatus, ServiceProvider } from "../records";

/** Differences between the call providers. */
export interface Rules {
  withoutAccess: CallStatus;
  withoutToken: CallStatus;
  hungUp(wasOtherSeen: boolean): CallStatus;
  /** Final status when the server rejects the report of a missed call because the other person was there. */
  notMissed(wasOtherSeen: boolean): CallStatus;
  /** Ends a missed call without waiting for the server's answer to the report. */
  endsBeforeReport: boolean;
  /** The timeout for an answer restarts when the room is joined and stops when the other person joins. */
  waitsFromRoom: boolean;
  /** Sets the status "connected" when the room is joined. */
  tellsOfRoom: boolean;
  /** Disables the end button at first, because the SDK ignores it while connecting. */
  locksEnd: boolean;
  /** Continues in the background, without video. */
  staysInBackground: boolean;
  /** Ends the call when the token expires. */
  hasExpiry: boolean;
}

const bySight = (wasOtherSeen: boolean): CallStatus => (wasOtherSeen ? "disconnected" : "only");

export const rulesOf: Record<ServiceProvider, Rules> = {
  twilio: {
    withoutAccess: "missed-call",
    withoutToken: "missed-call",
    hungUp: bySight,
    notMissed: bySight,
    endsBeforeReport: true,
    waitsFromRoom: false,
    tellsOfRoom: true,
    locksEnd: false,
    staysInBackground: false,
    hasExpiry: false,
  },
  Zoom: {
    withoutAccess: "only",
    withoutToken: "only",
    hungUp: () => "disconnected",
    notMissed: () => "only",
    endsBeforeReport: false,
    waitsFromRoom: true,
    tellsOfRoom: false,
    locksEnd: true,
    staysInBackground: true,
    hasExpiry: true,
  },
};
