import type { CallStatus, ServiceProvider } from "../records";

/** Where calls differ by their service. */
export interface Rules {
  withoutAccess: CallStatus;
  withoutToken: CallStatus;
  hungUp(wasOtherSeen: boolean): CallStatus;
  /** When the server says that the other one did come. */
  notMissed(wasOtherSeen: boolean): CallStatus;
  /** The call is over before the server has heard that nobody came. */
  endsBeforeReport: boolean;
  /** The wait for an answer begins anew with the room, and ends for good when somebody comes. */
  waitsFromRoom: boolean;
  /** The app hears that the room is joined. */
  tellsOfRoom: boolean;
  /** It can't be ended in its first moments, in which the service wouldn't listen. */
  locksEnd: boolean;
  /** It goes on, without picture, while the user looks at another app. */
  staysInBackground: boolean;
  /** A call can last as long as its token. */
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
