import { WebView } from "react-native-webview";

/** A web page inside the app. */
export { WebView };
