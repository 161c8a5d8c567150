// What passes between a phone (`phone/`) and the fake native side in its engine (`native/`).

export const platforms = ["android", "ios"] as const;
export type Platform = (typeof platforms)[number];

/** The bundles are built for this host. Each phone redirects it to its own service. */
export const builtFor = "localhost:4000";

export interface Device {
  platform: Platform;
  width: number;
  height: number;
  insets: Record<"top" | "bottom" | "left" | "right", number>;
  fontScale: number;
}

/** What an app finds when it starts. */
export interface Launch extends Device {
  /** Path of the JavaScript bundle. */
  bundle: string;
  stored: [key: string, value: string][];
  /** The user's answer to every request for a permission. */
  permission: "granted" | "denied";
  /** The link or the tapped notification that has started the app. */
  link?: string;
  notification?: object;
}

/** The props that the checks read. Styles are among the others. */
export interface Props {
  text?: string;
  placeholder?: string;
  role?: string;
  accessibilityRole?: string;
  accessibilityLabel?: string;
  accessibilityState?: { checked?: boolean; disabled?: boolean };
  fontSize?: number;
  fontFamily?: string;
  fontWeight?: string;
  lineHeight?: number;
  numberOfLines?: number;
  maxFontSizeMultiplier?: number;
  mostRecentEventCount?: number;
  /** Of a safe area. */
  edges?: Record<keyof Device["insets"], string>;
  /** Of a web view. */
  newSource?: { uri?: string; html?: string };
  [name: string]: unknown;
}

export interface NativeView {
  tag: number;
  name: string;
  props: Props;
  children: NativeView[];
}

/** `x` and `y` count from the parent's corner, `left` and `top` from the screen's. */
export type Frame = Record<"x" | "y" | "width" | "height" | "left" | "top", number>;

export interface HttpRequest {
  method: string;
  url: string;
  headers: [string, string][];
  body?: string;
  /** Of a multipart form. A part without `string` is a file. */
  parts?: { fieldName: string; string?: string; name?: string; type?: string }[];
}

export interface HttpReply {
  status: number;
  headers: [string, string][];
  text: string;
}

export interface PickedFile {
  name: string;
  mimeType: string;
  size: number;
}

/** What the native side asks of the phone. */
export interface Services {
  complain(kind: string, text: string): void;
  /** The app has called a method of a native module. */
  called(method: string): void;
  show(roots: NativeView[]): void;
  /** Null removes the key. */
  store(key: string, value: string | null): void;
  connectivity(): object;
  http(request: HttpRequest): Promise<HttpReply>;
  openSocket(id: number, url: string): void;
  sendOnSocket(id: number, text: string): void;
  closeSocket(id: number): void;
  pickFile(): PickedFile;
  /** Android's own toast. */
  toast(text: string): void;
  /** An action sheet or an alert of the system. Resolves to the place of the chosen option. */
  systemDialog(options: string[]): Promise<number>;
}

/** What the phone makes its engine do. */
export interface Orders {
  start(launch: Launch): void;
  /** Android may mount the app again while its JavaScript lives on. */
  mountAgain(): void;
  /** An event of a view. */
  fire(tag: number, type: string, data?: object): void;
  /** An event of a native module. */
  emit(name: string, data: object): void;
  laidOut(changed: [tag: number, Frame][]): void;
  setClock(time: number): void;
  tapNotification(response: object): void;
  /** The other person joins the running call, with the camera on. */
  answerCall(): void;
  /** Runs a function that looks for React's tree as it would in a browser. */
  evaluate(source: string, argument: unknown): unknown;
  /** Answered once the engine is no longer busy. */
  ping(): void;
}
