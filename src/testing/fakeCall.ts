import { Call, type Outside } from "../calls/call/Call";
import { rulesOf } from "../calls/call/rules";
import type { CallStatus, CallToken, ServiceProvider } from "../calls/records";
import type { CallEvent, CallService } from "../platform/videoCalls";

/** A promise that the test settles itself. */
export function question<Answer>() {
  const { promise, resolve, reject } = Promise.withResolvers<Answer>();
  // Prevents an unhandled rejection if the test rejects it early.
  promise.catch(() => undefined);
  return { promise, answer: resolve, refuse: reject };
}

/** A fake call service controlled by the test. */
export function fakeService() {
  const access = question<boolean>();
  const entry = question<void>();
  const log: string[] = [];
  const devices = { areOn: false, isInRoom: false, isNoticeShown: false };
  let tell = (_: CallEvent) => {};
  let wasLeft = false;

  const service: CallService = {
    ownPicture: () => null as never,
    otherPicture: () => null as never,
    askForAccess: () =>
      access.promise.then((isGranted) => {
        devices.areOn = isGranted && !wasLeft;
        return isGranted;
      }),
    async join() {
      log.push("joins");
      devices.isInRoom = !wasLeft;
      await entry.promise;
    },
    leave() {
      wasLeft = true;
      Object.assign(devices, { areOn: false, isInRoom: false });
    },
    setMicrophone: (on) => tell({ is: "own", microphone: on }),
    setCamera: (on) => tell({ is: "own", camera: on }),
    switchCamera() {},
    async record() {
      log.push("records");
    },
    async blurBackground() {
      throw new Error("This phone can't");
    },
  };
  const connect = (hear: typeof tell) => {
    tell = hear;
    return service;
  };
  return { access, entry, log, devices, connect, tell: (event: CallEvent) => tell(event) };
}

/** A call with a fake service and a fake app, controlled by the test. */
export function fakeCall(provider: ServiceProvider) {
  const { connect, ...fake } = fakeService();
  const { log, devices } = fake;
  const token = question<CallToken>();
  const report = question<void>();
  const said: string[] = [];
  const statuses: (CallStatus | null)[] = [];
  let move = (_: boolean) => {};
  let isLatest = true;

  const outside: Outside = {
    requestToken() {
      log.push("asks for a token");
      return token.promise;
    },
    reportMissed(roomId) {
      log.push(`reports ${roomId}`);
      return report.promise;
    },
    setStatus: (status) => void statuses.push(status),
    isLatest: () => isLatest,
    callName: () => "Mia F.",
    say: (text) => void said.push(text),
    reportProblem() {},
    explainAccess: () => void said.push("access"),
    explainRefusal: (device) => void said.push(device),
    watchForeground(report) {
      move = report;
      return () => {
        move = () => {};
      };
    },
    stayInBackground: {
      start() {
        devices.isNoticeShown = true;
      },
      stop() {
        devices.isNoticeShown = false;
      },
    },
    expiry: {
      read: (text) => Number(text) || 0,
      keep() {},
      forget: () => void log.push("forgets the token"),
    },
  };
  const call = new Call(connect, rulesOf[provider], outside);
  return {
    ...fake,
    ...{ call, token, report, said, statuses },
    move: (inForeground: boolean) => move(inForeground),
    /** Another call has begun, or the user has signed out. */
    forget() {
      isLatest = false;
    },
  };
}
