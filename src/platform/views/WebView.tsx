import { WebView } from "react-native-webview";

/** What a web view can be told to do. */
export type PageHandle = WebView<object>;

/** A web page inside the app. */
export { WebView };
