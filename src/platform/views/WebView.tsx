import type { Ref } from "react";
import { WebView as LibraryView, type WebViewProps } from "react-native-webview";

/** What a web view can be told to do. */
export type PageHandle = LibraryView<object>;

/**
 * A web page inside the app. It gets neither camera nor microphone, which the user has allowed for calls, unless it is
 * told otherwise; on Android `WebPagesPackage.kt` sees to that.
 */
export const WebView = (props: WebViewProps & { ref?: Ref<PageHandle> }) => (
  <LibraryView mediaCapturePermissionGrantType="deny" {...props} />
);
