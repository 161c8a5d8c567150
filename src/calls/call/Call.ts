import { firstTitle, titleGiven } from "../../core/http";
import { Strings } from "../../core/texts";
import type { CallEvent, CallService, OtherPicture } from "../../platform/videoCalls";
import type { CallStatus, CallToken } from "../records";
import type { Rules } from "./rules";
import { Timers } from "./Timers";

export interface CallView {
  stage: "connecting" | "reconnecting" | "joined";
  other: "awaited" | "here" | "gone";
  /** Audio and video are interrupted. */
  isLineBroken: boolean;
  picture: OtherPicture;
  microphone: boolean;
  camera: boolean;
  canEnd: boolean;
}

/** The parts of the app that a call uses, so that tests can replace them. */
export interface Outside {
  /** Requests the access token for the room. */
  requestToken(): Promise<CallToken>;
  reportMissed(roomId: string | number): Promise<unknown>;
  setStatus(status: CallStatus | null): void;
  /** False after a sign-out or when another call has begun. */
  isLatest(): boolean;
  callName(): string;
  say(text: string): void;
  /** Reports an error to the developers. */
  reportProblem(reason: unknown): void;
  explainAccess(): void;
  explainRefusal(device: "camera" | "microphone"): void;
  /** Reports moves to and from the background. Returns the cleanup function. */
  watchForeground(report: (inForeground: boolean) => void): () => void;
  stayInBackground: { start(): void; stop(): void };
  /** Remembers when the token expires, as a Unix time in seconds. */
  expiry: { read(token: string): number; keep(seconds: number): void; forget(): void };
}

type Connect = (tell: (event: CallEvent) => void) => CallService;

const minute = 60_000;
/** Timeout for an answer, and for the other person's return after they have left. */
export const patience = 5 * minute;

/**
 * One video call, from the permission request to its end. Every end goes through `close`, which releases camera and
 * microphone, clears the timers and ignores late events.
 */
export class Call {
  readonly service: CallService;
  #rules: Rules;
  #outside: Outside;
  #timers = new Timers();
  #listeners = new Set<() => void>();
  #stopWatching = () => {};
  #token: CallToken | undefined;
  #isReported = false;
  #isAway = false;
  /** The final status. Undefined during the call. */
  #end: { status?: CallStatus | null } | undefined;
  #view: CallView = {
    stage: "connecting",
    other: "awaited",
    isLineBroken: false,
    picture: "none",
    microphone: false,
    camera: false,
    canEnd: true,
  };

  constructor(connect: Connect, rules: Rules, outside: Outside) {
    this.#rules = rules;
    this.#outside = outside;
    this.service = connect((event) => {
      if (!this.#end) this.#hear(event);
    });
  }

  view = () => this.#view;
  subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  async begin(): Promise<void> {
    const isAdmitted = await this.service.askForAccess().catch(() => false);
    if (this.#end) return;
    if (!isAdmitted) {
      this.#finish(this.#rules.withoutAccess);
      this.#outside.explainAccess();
      return;
    }
    this.#timers.after("answer", patience, () => this.#nobodyCame());
    if (this.#rules.locksEnd) this.#lockEnd();
    if (this.#rules.staysInBackground) {
      this.#stopWatching = this.#outside.watchForeground((inForeground) => this.#moved(inForeground));
      // Start now: Android ends apps that start a foreground service from the background.
      void this.#attempt(this.#outside.stayInBackground.start);
    }
    await this.#enter();
  }

  hangUp = () => {
    if (!this.#end && this.#view.canEnd) this.#finish(this.#rules.hungUp(this.#wasOtherSeen()));
  };
  toggleMicrophone = () => void this.#attempt(() => this.service.setMicrophone(!this.#view.microphone));
  toggleCamera = () => void this.#attempt(() => this.service.setCamera(!this.#view.camera));
  switchCamera = () => void this.#attempt(() => this.service.switchCamera());

  /** Ends the call without changing the status in the store. */
  close = () => {
    if (this.#end) return;
    this.#end = {};
    this.#timers.clear();
    this.#stopWatching();
    // Errors here must not keep the call from ending.
    if (this.#rules.staysInBackground) void this.#safely(() => this.#outside.stayInBackground.stop());
    void this.#safely(() => this.service.leave());
    this.#withdraw();
  };

  /** Closes first: changing the status may unmount the call. */
  #finish(status: CallStatus | null, words?: string) {
    this.close();
    this.#end = { status };
    if (words) this.#outside.say(words);
    this.#outside.setStatus(status);
  }

  #show(changes: Partial<CallView>) {
    this.#view = { ...this.#view, ...changes };
    for (const listener of this.#listeners) listener();
  }

  #isOtherHere = () => this.#view.other === "here";
  #wasOtherSeen = () => this.#view.picture !== "none";

  async #enter() {
    try {
      const token = await this.#outside.requestToken();
      this.#token = token;
      if (this.#end) {
        this.#withdraw();
        return;
      }
      if (this.#rules.hasExpiry) this.#watchExpiry(token);
    } catch (reason) {
      if (this.#end) return;
      if (titleGiven(reason)?.includes("reconnecting")) this.#show({ stage: "reconnecting" });
      else this.#finish(this.#rules.withoutToken, firstTitle(reason));
      return;
    }
    const { room_name = "", access_token = "" } = this.#token;
    const room = { name: room_name, token: access_token, userName: this.#outside.callName() };
    await this.service.join(room).catch(() => this.#hear({ is: "failed" }));
  }

  #hear(event: CallEvent) {
    if (this.#end) return;
    switch (event.is) {
      case "joined":
        this.#joined(event.others);
        break;
      case "left":
        this.#finish("disconnected", event.isFault ? Strings.CALL_NOTICES.INTERRUPTED : undefined);
        break;
      case "failed":
        // End the call even if only part of it failed: camera and microphone must not stay on unnoticed.
        if (this.#view.stage === "joined") this.#finish(null, Strings.CALL_NOTICES.INTERRUPTED);
        else this.#finish("only", Strings.CALL_NOTICES.NOT_CONNECTED);
        break;
      case "line":
        this.#show({ isLineBroken: event.isBroken });
        break;
      case "other":
        if (event.here) this.#otherCame();
        else this.#otherLeft();
        break;
      case "picture":
        // The track of a camera that is off may be removed later. The other person was seen nevertheless.
        if (event.picture === "none" && this.#view.picture === "off") break;
        this.#show({ picture: event.picture });
        // The video may arrive without a preceding "joined" event.
        if (typeof event.picture === "object" && this.#view.other === "awaited") this.#otherCame();
        break;
      case "own": {
        const { microphone = this.#view.microphone, camera = this.#view.camera } = event;
        this.#show({ microphone, camera });
        break;
      }
      case "refused":
        this.#outside.explainRefusal(event.device);
    }
  }

  #joined(others: boolean) {
    if (this.#view.stage === "joined") return;
    this.#show({ stage: "joined" });
    if (this.#rules.tellsOfRoom) this.#outside.setStatus("connected");
    if (this.#rules.locksEnd) this.#unlockEndIn(5_000);
    if (others) this.#otherCame();
    else if (this.#rules.waitsFromRoom && this.#view.other === "awaited")
      this.#timers.after("answer", patience, () => this.#nobodyCame());
    // Start recording first and independently: users have been told that calls are recorded.
    void this.#attempt(() => this.service.record?.());
    void this.#attempt(() => this.service.blurBackground?.());
  }

  #otherCame() {
    this.#timers.stop("return");
    if (this.#rules.waitsFromRoom) this.#timers.stop("answer");
    this.#show({ other: "here" });
  }

  #otherLeft() {
    this.#show({ other: "gone", picture: "off", isLineBroken: false });
    this.#timers.after("return", patience, () =>
      this.#finish("disconnected", Strings.TOAST_MESSAGES.ONLY_PARTICIPANT_REMAINING),
    );
  }

  async #nobodyCame() {
    if (this.#isOtherHere()) return;
    const roomId = this.#token?.room_id;
    if (roomId === undefined) {
      this.#finish("only", Strings.CALL_NOTICES.NOT_CONNECTED);
      return;
    }
    const report = this.#report(roomId);
    if (this.#rules.endsBeforeReport) this.#finish("missed-call");
    const refusal = await report.then(
      () => undefined,
      (reason) => titleGiven(reason) ?? "",
    );
    const hasEndedOtherwise = this.#end && this.#end.status !== "missed-call";
    if (hasEndedOtherwise || (!this.#end && this.#isOtherHere()) || !this.#outside.isLatest()) return;
    const { MISSED_CALL_MESSAGE, ONLY_PARTICIPANT_REMAINING } = Strings.TOAST_MESSAGES;
    if (refusal?.includes("Invalid request to update"))
      this.#finish(this.#rules.notMissed(this.#wasOtherSeen()), ONLY_PARTICIPANT_REMAINING);
    else this.#finish("missed-call", refusal === undefined ? MISSED_CALL_MESSAGE : undefined);
  }

  /**
   * The token request opens the room and invites the other person. If the user never got in, the invitation would stay
   * forever. The server refuses this if somebody else has joined. Not after another call has begun: it uses the same
   * room.
   */
  #withdraw() {
    const roomId = this.#token?.room_id;
    if (roomId === undefined || this.#view.stage === "joined" || this.#isReported) return;
    if (this.#outside.isLatest()) this.#report(roomId).catch(() => undefined);
  }

  #report(roomId: string | number) {
    this.#isReported = true;
    return this.#outside.reportMissed(roomId);
  }

  #lockEnd() {
    this.#show({ canEnd: false });
    this.#unlockEndIn(minute / 2);
  }
  #unlockEndIn(milliseconds: number) {
    if (!this.#view.canEnd) this.#timers.after("end", milliseconds, () => this.#show({ canEnd: true }));
  }

  #watchExpiry({ access_token = "" }: CallToken) {
    const { expiry } = this.#outside;
    const end = expiry.read(access_token);
    if (!end) return;
    expiry.keep(end);
    const check = () => {
      if (Math.floor(Date.now() / 1000) < end) this.#timers.after("expiry", patience, check);
      else {
        this.#finish("disconnected");
        expiry.forget();
      }
    };
    this.#timers.after("expiry", patience, check);
  }

  /** In the background the camera is off. The user turns it on again. */
  #moved(inForeground: boolean) {
    // iOS reports the background twice: "inactive", then "background".
    if (inForeground !== this.#isAway) return;
    this.#isAway = !inForeground;
    if (!inForeground)
      void this.#attempt(async () => {
        await this.service.setCamera(false);
        this.#outside.say(Strings.SCHEDULE_SCREEN.CALL_IN_PROGRESS);
      });
  }

  /** For optional features: a failure is reported but doesn't end the call. */
  async #attempt(act: () => unknown) {
    if (!this.#end) await this.#safely(act);
  }

  async #safely(act: () => unknown) {
    try {
      await act();
    } catch (reason) {
      this.#outside.reportProblem(reason);
    }
  }
}
